import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useTheme } from '@/design-system/theme';
import { LoopingView } from '@/platform/ui/css-motion';

import { PULSE, WAVE } from './animations';

const GREY = 'rgb(234, 234, 234)';
const LIGHT_GREY = 'rgb(240, 240, 240)';

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const FILL = { position: 'absolute', inset: 0 } as const;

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
        <LoopingView loop={PULSE} style={{ ...FILL, opacity: 0, backgroundColor: highlight }} />
      ) : (
        <LoopingView loop={WAVE} style={FILL}>
          <LinearGradient colors={[base, highlight, base]} start={LEFT} end={RIGHT} style={FILL} />
        </LoopingView>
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
