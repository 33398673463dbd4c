export { DropdownFormInput } from './dropdown-form-input';
export { GenericDropdownFormInput } from './generic-dropdown-form-input';
export { MultiSelectDropdownFormInput, type ExpandableProps } from './multi-select-dropdown-form-input';
export { RangeDropdownFormInput } from './range-dropdown-form-input';
