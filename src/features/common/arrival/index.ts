export {
  admitArrival,
  dropArrival,
  isArriving,
  onOpening,
  rememberPlace,
  startArrival,
  whenSplashIsSettled,
  type Arrival,
} from './arrival';
export { getSplashTimeLeft, startSplashTime } from './splash-time';
