export { isLeavingAppBy, leaveApp } from './leave-app';
