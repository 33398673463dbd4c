import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { useTheme } from '@/design-system/theme';

import { animations } from './animations';

const GREY = 'rgb(234, 234, 234)';
const LIGHT_GREY = 'rgb(240, 240, 240)';

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const FILL = { flex: 1 };

export type SkeletonProps = {
  animation?: 'wave' | 'pulse';
  /** "auto" takes the full width. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const Skeleton = memo(function Skeleton({ animation, width, height, style, testID }: SkeletonProps) {
  const theme = useTheme();
  const base = theme.isDark ? theme.colors.palette.neutral5 : GREY;
  const highlight = theme.isDark ? theme.colors.palette.neutral4 : LIGHT_GREY;

  return (
    <View testID={testID} style={[styles.block(base, width === 'auto' ? '100%' : width, height), style]}>
      {animation === 'pulse' ? (
        <Animated.View style={[animations.pulse, { backgroundColor: highlight }]} />
      ) : (
        <Animated.View style={animations.wave}>
          <LinearGradient colors={[base, highlight, base]} start={LEFT} end={RIGHT} style={FILL} />
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: (backgroundColor: string, width?: DimensionValue, height?: DimensionValue) => ({
    width,
    height,
    backgroundColor,
    overflow: 'hidden',
  }),
});
