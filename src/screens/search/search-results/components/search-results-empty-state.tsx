import { StyleSheet } from 'react-native-unistyles';

import { EmptyState, type EmptyStateProps } from '@/design-system/empty-state';
import { isGeoNotFoundError } from '@/features/search/results';

type Props = { error: Error | undefined; goToFiltersScreen: () => void; reFetchResults: () => unknown };

function handleEmptyState({ error, goToFiltersScreen, reFetchResults }: Props): EmptyStateProps {
  if (error && !isGeoNotFoundError(error)) {
    return {
      hero: 'Uh oh, something went wrong',
      body: "Search results can't be loaded at the moment.",
      cta: { text: 'Try again', action: reFetchResults },
      accessibilityHint: 'Refetches the results for the search',
    };
  }
  return {
    hero: 'No exact matches',
    heroImage: 'noResults',
    body: 'Consider modifying or removing some filters or adjusting your search area.',
    cta: { text: 'Refine my search', action: goToFiltersScreen },
    accessibilityHint: 'Navigates to the search filter screen',
  };
}

export function SearchResultsEmptyState(props: Props) {
  return <EmptyState {...handleEmptyState(props)} testID="search-results-empty-state" style={styles.area} />;
}

const styles = StyleSheet.create((theme) => ({
  area: { padding: theme.space.S400 },
}));
