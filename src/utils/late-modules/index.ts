export {
  explainLoadFailure,
  loadLateModule,
  provideLateModules,
  useLateModule,
  type LateModules,
} from './late-modules';
