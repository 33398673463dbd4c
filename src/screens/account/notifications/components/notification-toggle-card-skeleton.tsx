/*
 * Stands in for `NotificationToggleCard` while its data loads, with the same frame and divider,
 * three text lines for the header and two rows for the switches.
 */
import { View } from 'react-native';

import { Column, Row } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';
import { sizes } from '@/design-system/tokens';

import { cardStyles } from './card-styles';

/**
 * Half the placeholder's height as radius gives it fully round ends, like a switch.
 */
const PILL = { borderRadius: sizes.M300 / 2 };

/**
 * The label widths double as React keys, so the two must differ.
 */
export function NotificationToggleCardSkeleton() {
  return (
    <View style={cardStyles.frame}>
      <Column gap="S100">
        <Skeleton width="40%" height={sizes.S500} />
        <Skeleton width="85%" height={sizes.S300} />
        <Skeleton width="60%" height={sizes.S300} />
      </Column>
      <View style={cardStyles.divider} />
      <Column gap="S300">
        {[sizes.L100, sizes.M400].map((labelWidth) => (
          <Row key={labelWidth} align="center" justify="space-between">
            <Skeleton width={labelWidth} height={sizes.S400} />
            <Skeleton width={sizes.L200} height={sizes.M300} style={PILL} />
          </Row>
        ))}
      </Column>
    </View>
  );
}
