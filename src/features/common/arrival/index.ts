export {
  admitArrival,
  dropArrival,
  isArriving,
  onOpening,
  rememberPlace,
  startArrival,
  type Arrival,
} from './arrival';
