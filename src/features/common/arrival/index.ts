export {
  admitArrival,
  dropArrival,
  isArriving,
  onOpening,
  startArrival,
  whenSplashIsSettled,
  type Arrival,
} from './arrival';
export { getSplashTimeLeft, startSplashTime } from './splash-time';
