import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { useReturnFromResults } from '@/features/search/on-show';
import { selectFilters, updateFilter } from '@/state/search';
import { store } from '@/state/store';

const SWAP_ROWS = LayoutAnimation.create(220, 'easeInEaseOut', 'opacity');

/** A whole travel time switches it on. Without one, a radius switches it off; with neither it stays as it was. */
function followStore(wasOn: boolean): boolean {
  const { duration, transportType, radius } = selectFilters(store.getState());
  const hasTravelTime = Boolean(duration.selectedValue && transportType.selectedValue);
  return hasTravelTime || (wasOn && !Number(radius.selectedValue));
}

export function useTravelTimeSwitch() {
  const [isOn, setIsOn] = useState(() => followStore(false));
  // The screens above edit the same filters, and neither a duration nor a radius must narrow the search unseen.
  useFocusEffect(useCallback(() => setIsOn((wasOn) => followStore(wasOn)), []));
  // The results may have shown another search since, for which the old position does not count.
  useReturnFromResults(() => setIsOn(followStore(false)));

  const change = (value: boolean) => {
    LayoutAnimation.configureNext(SWAP_ROWS);
    store.dispatch(updateFilter('radius', '0'));
    store.dispatch(updateFilter('duration', ''));
    store.dispatch(updateFilter('transportType', ''));
    setIsOn(value);
  };

  return [isOn, change] as const;
}
