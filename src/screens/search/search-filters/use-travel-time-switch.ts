import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { selectFilters, updateFilter } from '@/state/search';
import { useAppStore } from '@/state/store';

const SWAP_ROWS = LayoutAnimation.create(220, 'easeInEaseOut', 'opacity');

/** Starts from the stored duration. After that only the user moves it, since it is on before one is chosen. */
export function useTravelTimeSwitch() {
  const store = useAppStore();
  const [isOn, setIsOn] = useState(() => selectFilters(store.getState()).duration.selectedValue !== '');

  const change = (value: boolean) => {
    LayoutAnimation.configureNext(SWAP_ROWS);
    store.dispatch(updateFilter('radius', '0'));
    store.dispatch(updateFilter('duration', ''));
    store.dispatch(updateFilter('transportType', ''));
    setIsOn(value);
  };

  return [isOn, change] as const;
}
