import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Text, type TextProps } from '@/design-system/text';
import { palette } from '@/design-system/tokens';

/** The same in both themes. */
const BADGE_COLORS = {
  brand: { color: palette.purpleMid, backgroundColor: palette.purpleT4 },
  rise: { color: palette.green, backgroundColor: palette.greenT3 },
  fall: { color: palette.red, backgroundColor: palette.brownT4 },
};

/** Semi-bold, in the brand colour. */
export function Highlight(props: TextProps) {
  return <Text fontFamily="bodySemiBold" {...props} style={styles.highlight} />;
}

/** Small, in the secondary colour. */
export function Caption(props: TextProps) {
  return <Text fontGroup="spoon" {...props} style={styles.caption} />;
}

type BadgeProps = {
  percentage: string;
  isIncrease: boolean;
  /** Passes no judgement by its colour. */ isNeutral?: boolean;
};

export function PercentageBadge({ percentage, isIncrease, isNeutral }: BadgeProps) {
  const { color, backgroundColor } = BADGE_COLORS[isNeutral ? 'brand' : isIncrease ? 'rise' : 'fall'];

  return (
    <View
      accessible
      role="img"
      aria-label={`${isIncrease ? 'up' : 'down'} ${percentage}`}
      style={[styles.badge, { backgroundColor }]}
    >
      <Icon name={isIncrease ? 'arrowUpMedium' : 'arrowDownMedium'} size={10} color={color} />
      <Text fontGroup="spoon" fontFamily="bodySemiBold" style={{ color }}>
        {percentage}
      </Text>
    </View>
  );
}

/** A short sentence with a badge in it. It takes a second line only where the first would be cut off. */
export function ChangeLine({ before, after, ...badge }: BadgeProps & { before: string; after: string }) {
  return (
    <Row wrap align="center" gap="S100">
      <Caption>{before.trim()}</Caption>
      <PercentageBadge {...badge} />
      <Caption>{after.trim()}</Caption>
    </Row>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  highlight: { color: colors.brandPrimary },
  caption: { color: colors.textBody2 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S060,
    paddingVertical: space.S060,
    paddingHorizontal: space.S100 + space.S060,
    borderRadius: radii.pill,
  },
}));
