import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { selectFilters, updateFilter } from '@/state/search';
import { useAppStore } from '@/state/store';

const SWAP_ROWS = LayoutAnimation.create(220, 'easeInEaseOut', 'opacity');

/** Starts from the stored duration. While it is shown only the user moves it, since it is on before one is chosen. */
export function useTravelTimeSwitch() {
  const store = useAppStore();
  const hasDuration = useCallback(
    () => selectFilters(store.getState()).duration.selectedValue !== '',
    [store],
  );
  const [isOn, setIsOn] = useState(hasDuration);

  // The screens above edit the same filters, and a duration must not narrow the search unseen.
  useFocusEffect(useCallback(() => setIsOn(hasDuration()), [hasDuration]));

  const change = (value: boolean) => {
    LayoutAnimation.configureNext(SWAP_ROWS);
    store.dispatch(updateFilter('radius', '0'));
    store.dispatch(updateFilter('duration', ''));
    store.dispatch(updateFilter('transportType', ''));
    setIsOn(value);
  };

  return [isOn, change] as const;
}
