export * from './dropdown-filters';
export * from './filter-groups';
export { FilterHeading } from './filter-heading';
export { Keywords } from './keywords';
export { PropertyType, PropertyTypeTiles } from './property-type';
export { Section } from './section';
export { IncludeRented, UnderOfferOrSold } from './switch-filters';
export { TriStateFilter } from './tri-state-filter';
