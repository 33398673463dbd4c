export { Callout, CALLOUT_TEST_IDS, type CalloutProps } from './callout';
export { Info } from './info';
export { WarningIcon } from './warning-icon';
