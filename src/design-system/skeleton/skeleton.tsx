import { LinearGradient } from 'expo-linear-gradient';
import { memo, use } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useTheme } from '@/design-system/theme';
import { palette } from '@/design-system/tokens';
import { LoopingView } from '@/platform/ui/css-motion';
import { IsTabOpenContext } from '@/utils/hooks';

import { PULSE, WAVE } from './animations';

const GREY = 'rgb(234, 234, 234)';

/** The block, and what passes over it. On a dark screen an opaque grey would outshine the content to come. */
const LIGHT_LOOK = { base: GREY, highlight: 'rgb(240, 240, 240)', edge: GREY };
const DARK_LOOK = { base: palette.whiteA4, highlight: palette.whiteA5, edge: `${palette.white}00` };

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const FILL = { position: 'absolute', inset: 0 } as const;

type SkeletonProps = {
  animation?: 'wave' | 'pulse';
  /** "auto" takes the full width. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const Skeleton = memo(function Skeleton({ animation, width, height, style, testID }: SkeletonProps) {
  const { base, highlight, edge } = useTheme().isDark ? DARK_LOOK : LIGHT_LOOK;
  const isTabOpen = use(IsTabOpenContext);

  function renderHighlight() {
    // A tab that nobody has opened yet keeps its skeleton, and would animate it for ever.
    if (!isTabOpen) return null;
    if (animation === 'pulse') {
      return <LoopingView loop={PULSE} style={{ ...FILL, opacity: 0, backgroundColor: highlight }} />;
    }
    return (
      <LoopingView loop={WAVE} style={FILL}>
        <LinearGradient colors={[edge, highlight, edge]} start={LEFT} end={RIGHT} style={FILL} />
      </LoopingView>
    );
  }

  return (
    <View testID={testID} style={[styles.block(base, width === 'auto' ? '100%' : width, height), style]}>
      {renderHighlight()}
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
