export { fetchProperty } from './fetch-property';
export { isMyHomeRelationship } from './relationship';
