export { reportFailure, tellFailure } from './tell-failure';
export { useSave, type Saved, type SaveOptions } from './use-save';
