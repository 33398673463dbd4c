/*
 * Shows one switch for each feature option, while the chosen values are stored together as one
 * list under the `feature` filter.
 */
import { View } from 'react-native';

import { selectFilterValue, updateFilter } from '@/state/search';
import { FEATURE_OPTIONS, type FilterOption } from '@/state/search-filters';
import { useAppSelector, useAppStore } from '@/state/store';

import { toggleChoice } from '../choice-rules';
import { FilterSwitch } from '../rows';

const selectFeatures = selectFilterValue('feature');

export function Feature() {
  return (
    <View testID="feature-filter">
      {FEATURE_OPTIONS.map(({ label, value }) => (
        <FeatureOption key={value} label={label} value={value} />
      ))}
    </View>
  );
}

function FeatureOption({ label, value }: FilterOption) {
  const store = useAppStore();
  const isOn = useAppSelector((state) => selectFeatures(state).includes(value));
  // The list is read from the store at the press, not at render. A row re-renders only when its
  // own on or off state changes, so a list kept from its last render could lack a feature switched
  // on since, and storing it would drop that choice.
  const toggle = () => {
    store.dispatch(updateFilter('feature', toggleChoice(value, selectFeatures(store.getState()))));
  };

  return (
    <FilterSwitch
      rowTestID={`${label}-filter-wrapper`}
      testID={`feature-${label}-toggle`}
      label={label}
      value={isOn}
      onValueChange={toggle}
    />
  );
}
