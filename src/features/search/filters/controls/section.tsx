import { SEARCH_TYPE } from '@/config';
import { TabsBar } from '@/design-system/tabs-bar';
import { setFilters, updateFilter } from '@/state/search';
import { toSearchType } from '@/state/search-filters';
import { useAppStore } from '@/state/store';

import { selectSectionFilters } from '../select-section-filters';
import { useFilter } from '../use-filter';

const SEGMENTS = [
  { key: SEARCH_TYPE.FOR_SALE, title: 'For Sale' },
  { key: SEARCH_TYPE.TO_RENT, title: 'To Rent' },
];

const PRICE_BOUNDS = ['minPriceMonthly', 'maxPriceMonthly', 'minPrice', 'maxPrice'] as const;

const NOWHERE = { identifier: '', value: '' };

/**
 * Every press starts the prices afresh: a budget to buy says nothing about a rent. A switch does so with all filters
 * that only the chosen section has, as none can be seen beside this control.
 */
export function Section() {
  const { dispatch, getState } = useAppStore();
  const [section, setSection] = useFilter('section');

  const choose = (key: string) => {
    const chosen = toSearchType(key);
    if (chosen !== section) {
      // Loading a search clears what only the other section has.
      const shown = { ...selectSectionFilters(getState()), section, location: NOWHERE };
      dispatch(setFilters({ page: 1, filters: shown }));
    }
    setSection(chosen);
    for (const bound of PRICE_BOUNDS) dispatch(updateFilter(bound, '0'));
  };

  return (
    <TabsBar
      variant="block"
      inactiveFont="bodySemiBold"
      routes={SEGMENTS}
      activeKey={section}
      onTabPress={choose}
    />
  );
}
