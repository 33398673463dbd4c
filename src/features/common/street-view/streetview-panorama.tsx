import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { Text } from '@/design-system/text';
import { STREET_VIEW_KIND, StreetView } from '@/platform/ui/street-view';
import type { Coordinates } from '@/utils/coordinates';

type Props = { coordinates: Coordinates; testID?: string };

export function StreetviewPanorama({ coordinates, testID }: Props) {
  const [hasFailed, setHasFailed] = useState(false);

  if (STREET_VIEW_KIND === 'none' || hasFailed) {
    return (
      <EmptyState
        testID={testID}
        heroImage="housesIllustration"
        hero="Street view isn’t available"
        body="You can still see where this home is on the map."
        cta={hasFailed ? { text: 'Try again', action: () => setHasFailed(false) } : undefined}
      />
    );
  }

  return (
    <View testID={testID} style={styles.panorama}>
      <StreetView coordinates={coordinates} onError={() => setHasFailed(true)} />
      {STREET_VIEW_KIND === 'drawing' && (
        <View style={styles.notice}>
          <Text fontFamily="bodySemiBold">This street is a drawing</Text>
          <Text fontGroup="fork" style={styles.explanation}>
            It stands in for street view in the browser. The Android app shows photographs of the real street.
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  panorama: { flex: 1, justifyContent: 'flex-end' },
  notice: {
    alignSelf: 'center',
    maxWidth: theme.sizes.XL700,
    gap: theme.space.S100,
    margin: theme.space.S400,
    padding: theme.space.S400,
    borderRadius: theme.radii[400],
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
  explanation: { color: theme.colors.textBody2 },
}));
