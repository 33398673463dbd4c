export { fullAddressOf, type KnownHome } from './known-home';
export { findHome, knownHomes } from './known-homes';
export { UPRNS } from './named-homes';
export { monthlyRentFor, valueAt } from './prices';
