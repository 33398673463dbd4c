export { configureNetworkStatus, useNetworkStatus, whenInternetReachable } from './network-status';
