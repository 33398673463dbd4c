export { leaveApp } from './leave-app';
export { useGuardedPress } from './use-guarded-press';
