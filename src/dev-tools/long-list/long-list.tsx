import { useCallback, useState } from 'react';

import { RecyclingList } from '@/design-system/recycling-list';

import { HomeRow } from './home-row';
import { SAMPLE_HOMES, type SampleHome } from './sample-homes';

const keyOf = ({ id }: SampleHome) => String(id);

/** What our components cost in a recycling list, with no data layer in the way. */
export function LongList() {
  const [savedIds, setSavedIds] = useState<readonly number[]>([]);

  const toggleSaved = useCallback(
    (id: number) =>
      setSavedIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id])),
    [],
  );
  const renderHome = useCallback(
    ({ item }: { item: SampleHome }) => (
      <HomeRow home={item} isSaved={savedIds.includes(item.id)} onToggleSaved={toggleSaved} />
    ),
    [savedIds, toggleSaved],
  );

  return (
    <RecyclingList testID="long-list" data={SAMPLE_HOMES} keyExtractor={keyOf} renderItem={renderHome} />
  );
}
