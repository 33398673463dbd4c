import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { PropertyAttributes } from '@/features/listing/card';

import type { SimilarHomeCardModel } from '../similar-home';

type Props = { property: SimilarHomeCardModel };

export function TypeAndArea({ property: { propertyType, outcode } }: Props) {
  return (
    <Text fontFamily="bodySemiBold" style={styles.type}>
      {outcode ? `${propertyType} in ${outcode}` : propertyType}
    </Text>
  );
}

export function Price({ property }: Props) {
  return (
    <Text fontFamily="bodySemiBold" style={styles.price}>
      {property.price}
    </Text>
  );
}

export function Rooms({ property }: Props) {
  return <PropertyAttributes attributes={property.rooms} iconSize={sizes.iconSizeSmall} size="small" />;
}

const styles = StyleSheet.create(({ colors }) => ({
  type: { flexShrink: 1 },
  price: { color: colors.brandPrimary },
}));
