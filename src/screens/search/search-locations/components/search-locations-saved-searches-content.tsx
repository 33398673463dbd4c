import { CurrentLocationContainer, type SelectedLocation } from '@/features/search/current-location';
import { NewRecentSearches, useRecentSearches } from '@/features/search/recent';

import { SavedSearches } from './saved-searches';

type Props = { onSelectCurrentLocation: (location: SelectedLocation) => void };

/** The searches that need no typing, shown while the field is empty. */
export function SearchLocationsSavedSearchesContent({ onSelectCurrentLocation }: Props) {
  const { recentSearches, handleSelectRecentSearch, handleClearRecentSearches } = useRecentSearches();

  return (
    <>
      <SavedSearches />
      <CurrentLocationContainer onSelectCurrentLocation={onSelectCurrentLocation} />
      <NewRecentSearches
        recentSearches={recentSearches}
        onSelectRecentSearch={handleSelectRecentSearch}
        onClearRecentSearches={handleClearRecentSearches}
      />
    </>
  );
}
