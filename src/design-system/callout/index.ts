export { Callout } from './callout';
export { Info } from './info';
export { WarningIcon } from './warning-icon';
