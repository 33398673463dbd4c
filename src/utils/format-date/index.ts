export { DATE_FORMAT, formatDate } from './format-date';
