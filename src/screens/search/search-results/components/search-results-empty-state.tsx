import { StyleSheet } from 'react-native-unistyles';

import { EmptyState, type EmptyStateProps } from '@/design-system/empty-state';
import { FLOATING_BUTTONS_HEIGHT } from '@/design-system/floating-buttons';

import { hasFailed, OUTCOME } from '../outcome';

type Props = { error: Error | undefined; goToFiltersScreen: () => void; reFetchResults: () => unknown };

function handleEmptyState({ error, goToFiltersScreen, reFetchResults }: Props): EmptyStateProps {
  if (hasFailed(error)) {
    return {
      hero: OUTCOME.failed,
      body: "Search results can't be loaded at the moment.",
      cta: { text: 'Try again', action: reFetchResults },
      accessibilityHint: 'Refetches the results for the search',
    };
  }
  return {
    hero: OUTCOME.none,
    heroImage: 'noResults',
    body: 'Consider modifying or removing some filters or adjusting your search area.',
    cta: { text: 'Refine my search', action: goToFiltersScreen },
    accessibilityHint: 'Navigates to the search filter screen',
  };
}

export function SearchResultsEmptyState(props: Props) {
  return (
    <EmptyState
      {...handleEmptyState(props)}
      testID="search-results-empty-state"
      // After an answer the button that saves the search floats below.
      style={!props.error && styles.aboveButtons}
    />
  );
}

const styles = StyleSheet.create({ aboveButtons: { marginBottom: FLOATING_BUTTONS_HEIGHT } });
