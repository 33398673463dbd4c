import { SearchBar, type SearchBarAdornment } from '@/features/search/bar';

const SEARCH_ICON: SearchBarAdornment = {
  icon: 'search',
  accessibilityLabel: 'Search button',
  accessibilityHint: 'Indicates that this is a search bar',
};

export function HomeSearchBar({ onPress }: { onPress: () => void }) {
  return (
    <SearchBar
      mode="display"
      testID="Search Screen Search Bar"
      variant="rounded"
      isValueHidden
      adornment={{ start: SEARCH_ICON }}
      onPress={onPress}
    />
  );
}
