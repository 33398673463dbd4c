import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Text } from '@/design-system/text';

const CAROUSEL_COUNTER_TEST_ID = {
  icon: 'carousel-counter-icon',
  text: 'carousel-counter-text',
} as const;

export type CarouselCounterProps = {
  currentIndex: number;
  totalCount: number;
  testID?: string;
  iconColor?: string;
  fontColor?: string;
  styles?: StyleProp<ViewStyle>;
};

export const CarouselCounter = memo(function CarouselCounter({
  currentIndex,
  totalCount,
  testID,
  iconColor,
  fontColor,
  styles: style,
}: CarouselCounterProps) {
  return (
    <View testID={testID} pointerEvents="none" style={[styles.counter, style]}>
      <Icon name="gallery" size={16} color={iconColor} testID={CAROUSEL_COUNTER_TEST_ID.icon} />
      <Text
        // TalkBack gets the number with each photo.
        importantForAccessibility="no"
        fontGroup="fork"
        testID={CAROUSEL_COUNTER_TEST_ID.text}
        style={styles.text(fontColor)}
      >
        {`${currentIndex}/${totalCount}`}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create((theme) => ({
  counter: {
    position: 'absolute',
    bottom: theme.space.S200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S100,
    paddingHorizontal: theme.space.S300,
    paddingVertical: theme.space.S100,
    borderRadius: theme.radii.pill,
    opacity: theme.opacities[600],
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
  text: (color?: string) => ({ color: color ?? theme.colors.textBody }),
}));
