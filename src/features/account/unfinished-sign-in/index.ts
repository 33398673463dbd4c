export { getUnfinishedRoutes, unfinishedSignIn } from './unfinished-sign-in';
