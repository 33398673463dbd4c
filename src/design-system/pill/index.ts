export { Pill, PILL_TEST_ID, type PillProps } from './pill';
export type { PillVariant } from './pill-colors';
