export { ActionList, ActionRow } from './action-row';
