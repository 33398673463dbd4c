import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { palette } from '@/design-system/tokens';

const BEHIND = { position: 'absolute', inset: 0, pointerEvents: 'none' } as const;
const ARC_SIZE = 112;
const ARC = {
  position: 'absolute',
  top: -ARC_SIZE / 2,
  width: ARC_SIZE,
  height: ARC_SIZE,
  borderWidth: 14,
  borderRadius: ARC_SIZE / 2,
  borderColor: palette.purpleT0,
  opacity: 0.3,
} as const;

/** Fills a panel, behind its content. It is translucent, and so suits both themes. */
export function Wave({ color }: { color: string }) {
  return (
    <View aria-hidden style={BEHIND}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Path d="M0 78C22 58 38 92 60 66S88 34 100 40V100H0z" fill={color} fillOpacity={0.14} />
        <Path d="M0 96C26 80 44 104 68 84S92 64 100 68V100H0z" fill={color} fillOpacity={0.14} />
      </Svg>
    </View>
  );
}

/** Two rings around a panel's upper corners. The panel has to clip them. */
export function CornerArcs() {
  return (
    <View aria-hidden style={BEHIND}>
      <View style={[ARC, { left: -ARC_SIZE / 2 }]} />
      <View style={[ARC, { right: -ARC_SIZE / 2 }]} />
    </View>
  );
}
