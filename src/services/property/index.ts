export { getAddressLine, getKnownAddress } from './address';
export { changeHome, type Changes } from './change-home';
export { fetchProperty } from './fetch-property';
export { isMyHomeRelationship } from './relationship';
export { useHome } from './use-home';
export { useKeptHome } from './use-kept-home';
export { useProperty } from './use-property';
