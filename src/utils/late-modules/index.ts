export { loadLateModule, provideLateModules, useLateModule, type LateModules } from './late-modules';
