export { getAddressLine } from './address';
export { fetchProperty } from './fetch-property';
export { isMyHomeRelationship } from './relationship';
export { useProperty } from './use-property';
