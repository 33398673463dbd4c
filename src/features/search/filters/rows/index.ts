export { BottomButtonContainer } from './bottom-button-container';
export { FilterCaption, type CaptionProps } from './filter-caption';
export { FilterRow } from './filter-row';
export { FilterSwitch } from './filter-switch';
export { FilterWrapper } from './filter-wrapper';
export { NewPill } from './new-pill';
