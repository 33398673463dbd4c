export {
  configureNetworkStatus,
  onInternetReachable,
  useNetworkStatus,
  whenInternetReachable,
} from './network-status';
