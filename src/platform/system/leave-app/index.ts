export { leaveApp, takePress } from './leave-app';
