export { ActionRow } from './action-row';
