export {
  admitArrival,
  dropArrival,
  isArriving,
  onOpening,
  startArrival,
  whenSplashIsSettled,
  type Arrival,
} from './arrival';
export { getSplashTimeLeft, inSplashTime, startSplashTime } from './splash-time';
