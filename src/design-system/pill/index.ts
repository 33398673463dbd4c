export { Pill } from './pill';
export type { PillVariant } from './pill-colors';
