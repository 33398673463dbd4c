export { showAlert } from './show-alert';
export type { SystemAlert } from './types';
