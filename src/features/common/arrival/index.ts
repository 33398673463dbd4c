export {
  admitArrival,
  dropArrival,
  isArriving,
  onOpening,
  rememberPlace,
  startArrival,
  type Arrival,
} from './arrival';
export { getSplashTimeLeft, startSplashTime } from './splash-time';
