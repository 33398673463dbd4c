import { Circle, Rect } from 'react-native-svg';

import type { DrawingProps } from '@/design-system/icon';
import { palette } from '@/design-system/tokens';

import { Bush, Cloud, Coin, House, Line, Scene, Sparkle, Tick, Tree } from './parts';

const CARD = { rx: 8, fill: palette.white, stroke: palette.purpleT2, strokeWidth: 2 };

export function CheckDetails(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={48} y={48} scale={0.8} />
      <House x={80} />
      <Bush x={34} scale={0.8} />
      <Rect {...CARD} x={132} y={46} width={80} height={96} />
      {[68, 94, 120].map((y) => (
        <Tick key={y} x={151} y={y} scale={0.48} />
      ))}
      <Line d="M168 68h32M168 94h22M168 120h28" color={palette.purpleT2} width={5} />
    </Scene>
  );
}

export function CompareHomes(props: DrawingProps) {
  return (
    <Scene {...props}>
      <House x={52} scale={0.7} tone="peach" />
      <House x={188} scale={0.7} tone="blue" />
      <House x={120} scale={0.95} />
      <Tick x={52} y={72} scale={0.7} />
      <Circle cx={188} cy={72} r={12} fill={palette.white} stroke={palette.purpleT1} strokeWidth={2} />
      <Sparkle x={120} y={44} />
    </Scene>
  );
}

export function NewEstimate(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Tree x={204} scale={0.8} />
      <House x={148} />
      <Rect {...CARD} x={22} y={54} width={92} height={48} />
      <Coin x={46} y={78} />
      <Line d="M70 72h32M70 85h18" color={palette.purpleT1} width={5} />
      <Sparkle x={112} y={38} />
      <Sparkle x={58} y={126} scale={0.8} />
      <Bush x={96} scale={0.8} />
    </Scene>
  );
}
