export { coverWhileArriving, isArriving, onOpening, startArrival, type Arrival } from './arrival';
