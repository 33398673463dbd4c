import { EmptyState } from '@/design-system/empty-state';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ListingCardSkeletons, SkeletonLine } from '../../components/listing-card-skeleton';

export function NewListingsScreenSkeletonLoader() {
  return (
    <View
      testID="new-listings-screen-skeleton-loader"
      role="progressbar"
      aria-label="Loading homes"
      style={styles.skeleton}
    >
      <View style={styles.header}>
        <SkeletonLine width={150} />
        <SkeletonLine width="100%" />
      </View>
      <ListingCardSkeletons count={3} />
    </View>
  );
}

type EmptyProps = { error: unknown; action: { defaultAction: () => unknown; errorAction: () => unknown } };

export function ListEmptyComponent({ error, action }: EmptyProps) {
  return error ? (
    <EmptyState
      testID="error"
      hero="Uh oh, something went wrong"
      body="Listings can't be loaded at the moment. Please try again later."
      cta={{ text: 'Try again', action: action.errorAction }}
      accessibilityHint="Refetches the listings"
    />
  ) : (
    <EmptyState
      testID="error"
      hero="No results"
      body="We haven't found any listings in your search location."
      cta={{ text: 'Close window', action: action.defaultAction }}
      accessibilityHint="Navigates back to the previous screen"
    />
  );
}

const styles = StyleSheet.create(({ space }) => ({
  skeleton: { flex: 1, overflow: 'hidden', paddingHorizontal: space.S400 },
  header: { gap: space.S200, marginTop: space.S200, marginBottom: space.S400 },
}));
