export { late, loadLateCodeWhenIdle } from './late';
