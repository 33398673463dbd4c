import { SEARCH_TYPE } from '@/config';
import { TabsBar } from '@/design-system/tabs-bar';
import { updateFilter } from '@/state/search';
import { toSearchType } from '@/state/search-filters';
import { useAppDispatch } from '@/state/store';

import { useFilter } from '../use-filter';

const SEGMENTS = [
  { key: SEARCH_TYPE.FOR_SALE, title: 'For Sale' },
  { key: SEARCH_TYPE.TO_RENT, title: 'To Rent' },
];

const PRICE_BOUNDS = ['minPriceMonthly', 'maxPriceMonthly', 'minPrice', 'maxPrice'] as const;

/** Every press starts the prices afresh: a budget to buy says nothing about a rent. */
export function Section() {
  const dispatch = useAppDispatch();
  const [section, setSection] = useFilter('section');

  const choose = (key: string) => {
    setSection(toSearchType(key));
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
