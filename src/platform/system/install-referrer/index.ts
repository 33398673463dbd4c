export { getInstallReferrer } from './get-install-referrer';
