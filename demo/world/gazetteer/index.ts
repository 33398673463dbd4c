export { LONDON_DISTRICTS } from './london-districts';
export type { Neighbourhood, PlaceFacts } from './place-facts';
export { TOWNS } from './towns';
export { VILLAGES } from './villages';
