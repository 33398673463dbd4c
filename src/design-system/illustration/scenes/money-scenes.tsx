import { Path, Rect } from 'react-native-svg';

import type { DrawingProps } from '@/design-system/icon';
import { palette } from '@/design-system/tokens';

import { Bush, Cloud, Coin, House, Line, Scene, Sparkle, Tree } from './parts';

export function HousePrices(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Line d="M34 84l34-24 26 9 48-41M128 27h15v15" color={palette.greenT1} width={4} />
      <House x={44} scale={0.55} tone="peach" />
      <House x={98} scale={0.75} tone="blue" />
      <House x={170} />
      <Bush x={210} scale={0.8} />
      <Coin x={188} y={36} scale={1.1} />
      <Sparkle x={216} y={60} scale={0.7} />
      <Cloud x={62} y={36} scale={0.8} />
    </Scene>
  );
}

export function Equity(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Path d="M164 34a32 32 0 1 0 32 32h-32z" fill={palette.purpleT0} />
      <Path d="M170 28v32h32a32 32 0 0 0-32-32z" fill={palette.maroonT2} />
      <Tree x={36} scale={0.85} />
      <House x={96} scale={1.05} />
      {[0, 1, 2, 3, 4].map((level) => (
        <Rect
          key={level}
          x={146 + (level % 2) * 3}
          y={152 - level * 8}
          width={32}
          height={8}
          rx={3}
          fill={level % 2 ? palette.orangeT2 : palette.orangeT0}
        />
      ))}
      <Coin x={195} y={144.5} />
      <Sparkle x={208} y={108} />
      <Cloud x={50} y={52} scale={0.9} />
    </Scene>
  );
}
