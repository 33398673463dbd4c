export { BottomButtonContainer } from './bottom-button-container';
export { FilterCaption, type CaptionProps } from './filter-caption';
export { FILTER_ROW_TEST_IDS, FilterRow } from './filter-row';
export { FilterWrapper } from './filter-wrapper';
export { NewPill } from './new-pill';
