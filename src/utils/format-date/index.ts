export { countDaysSince, DATE_FORMAT, formatDate, tryFormatDate, tryParseDate } from './format-date';
