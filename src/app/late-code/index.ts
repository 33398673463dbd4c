export { late, loadLateCode } from './late';
