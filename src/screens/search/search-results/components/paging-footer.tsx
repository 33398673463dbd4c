import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';

type Props = { loading: boolean; hasFailed: boolean; onRetry: () => void };

export function PagingFooter({ loading, hasFailed, onRetry }: Props) {
  if (!loading && !hasFailed) return null;

  return (
    <View style={styles.footer}>
      {loading ? (
        <LoadingSpinner testID="search-results-paging-spinner" aria-label="Loading more homes" />
      ) : (
        <>
          <Text role="alert" align="center">
            More homes can't be loaded at the moment.
          </Text>
          <Button variant="outlined" accessibilityHint="Loads the next homes of the search" onPress={onRetry}>
            Try again
          </Button>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  // As high for the spinner as for the message, so that trying again does not move the list.
  footer: {
    minHeight: theme.space.L400,
    marginTop: theme.space.S400,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.S300,
  },
}));
