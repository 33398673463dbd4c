/*
 * Binds the smartTags filter to a multi-select dropdown. Its rows are the active tags of the
 * section chosen in the store, and the same options supply the label for the selected keys.
 * Rendering it also renews an expired list, through useSmartTags.
 */
import { getSmartTagsTypeLabel } from '@/features/search/labels';
import { SHOW_ALL_OPTION } from '@/state/search-filters';

import { MultiSelectDropdownFormInput, type ExpandableProps } from '../dropdowns';
import { NewPill } from '../rows';
import { getSmartTagsOptions } from './get-smart-tags-options';
import { useSmartTags } from './use-smart-tags';

const CAPTION = { label: 'Property features', icon: <NewPill />, iconAfterLabel: true };

export function SmartTags(props: ExpandableProps) {
  const options = getSmartTagsOptions(useSmartTags().activeSmartTags);

  return (
    <MultiSelectDropdownFormInput
      {...props}
      label={CAPTION}
      filterKey="smartTags"
      options={options}
      // Those of the other section have no label here, and don't count.
      getSelectedLabel={(keys) => getSmartTagsTypeLabel(keys, options) || SHOW_ALL_OPTION.label}
    />
  );
}

/**
 * The same dropdown, held open by a fixed isOpen.
 */
export function AmendSmartTags() {
  return <SmartTags isOpen />;
}
