export { reportFailure, tellFailure } from './tell-failure';
export { useSave } from './use-save';
