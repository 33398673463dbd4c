export { useAppSetup } from './use-app-setup';
