import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import type { FontGroup } from '@/design-system/tokens';
import type { PropertyCardModel } from '@/features/property/model';
import { getAddressLine } from '@/services/property';

type SurfaceProps = { onPress: () => void; style: StyleProp<ViewStyle>; children: ReactNode };

/** Takes a finger anywhere. It holds buttons and so is none itself: a keyboard opens the card by its address. */
export function CardSurface(props: SurfaceProps) {
  return <Pressable {...props} testID="property-card" accessible={false} tabIndex={-1} />;
}

type AddressProps = { property: PropertyCardModel; fontGroup: FontGroup; onPress: () => void };

export function CardAddress({ property, fontGroup, onPress }: AddressProps) {
  const address = getAddressLine(property.address);
  if (!address) return null;

  return (
    <Pressable role="button" onPress={onPress} style={styles.address}>
      <Text testID="property-card-address" fontGroup={fontGroup} fontFamily="bodySemiBold">
        {address}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  address: { flexShrink: 1 },
});
