export { RecyclingList } from './recycling-list';
