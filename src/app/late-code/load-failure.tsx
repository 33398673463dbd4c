import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { EmptyState } from '@/design-system/empty-state';
import { explainLoadFailure } from '@/utils/late-modules';

/** Brings its own way back, because many screens draw their header themselves. A sheet has no navigation. */
export function LoadFailure({ error, onRetry }: { error: Error; onRetry: () => void }) {
  const navigation = use(NavigationContext);

  return (
    <View style={styles.failure}>
      <EmptyState compact hero="Something went wrong" body={explainLoadFailure(error)} />
      <Button onPress={onRetry} style={styles.retry}>
        Try again
      </Button>
      {navigation?.canGoBack() && (
        <Button variant="unfilled" onPress={() => navigation.goBack()}>
          Go back
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  failure: { alignItems: 'center', gap: space.S200, padding: space.S500 },
  retry: { marginTop: space.S400 },
}));
