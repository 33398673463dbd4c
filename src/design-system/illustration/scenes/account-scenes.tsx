import { Circle, Path, Rect } from 'react-native-svg';

import type { DrawingProps } from '@/design-system/icon';
import { palette } from '@/design-system/tokens';

import { Bush, Cloud, Heart, House, Line, Scene, Sparkle, Tick, Tree } from './parts';

export function Account(props: DrawingProps) {
  return (
    <Scene {...props}>
      <House x={52} scale={0.62} tone="peach" />
      <Tree x={188} />
      <Rect
        x={86}
        y={32}
        width={68}
        height={125}
        rx={12}
        fill={palette.white}
        stroke={palette.purple}
        strokeWidth={6}
      />
      <Circle cx={120} cy={76} r={22} fill={palette.blueT2} />
      <Circle cx={120} cy={71} r={8} fill={palette.blueT0} />
      <Path d="M105 92c3-13 27-13 30 0a22 22 0 0 1-30 0z" fill={palette.blueT0} />
      <Line d="M112 42h16M103 110h34M110 119h20" color={palette.purpleT2} width={4} />
      <Line d="M105 138h30" color={palette.orangeT1} width={12} />
      <Heart x={182} y={58} scale={1.3} />
      <Sparkle x={58} y={58} />
      <Sparkle x={42} y={76} scale={0.6} />
    </Scene>
  );
}

export function Alert(props: DrawingProps) {
  return (
    <Scene {...props}>
      <House x={46} scale={0.52} tone="blue" />
      <Tree x={198} scale={0.85} />
      <Circle cx={120} cy={128} r={13} fill={palette.brownT1} />
      <Circle cx={120} cy={35} r={6} fill="none" stroke={palette.orange} strokeWidth={4} />
      <Path
        d="M120 40c-21 0-33 16-33 36 0 24-5 30-11 38h88c-6-8-11-14-11-38 0-20-12-36-33-36z"
        fill={palette.orangeT2}
      />
      <Path d="M120 40c21 0 33 16 33 36 0 24 5 30 11 38h-18c-12-24 3-62-26-74z" fill={palette.orangeT1} />
      <Line d="M77 119h86" color={palette.orange} width={11} />
      <Line d="M98 78q0-16 10-22" color={palette.orangeT4} width={4} />
      <Line
        d="M74 52q-8 12-7 26M62 46q-9 14-9 28M172 68q2 8 1 16M185 64q3 10 2 22"
        color={palette.purpleT0}
      />
    </Scene>
  );
}

export function Success(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={52} y={58} />
      <Tree x={54} />
      <House x={118} scale={1.1} />
      <Bush x={164} />
      <Tick x={170} y={68} scale={1.3} />
      <Sparkle x={204} y={40} />
      <Sparkle x={202} y={104} scale={0.7} />
    </Scene>
  );
}

export function MessageSent(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Tree x={42} scale={0.85} />
      <Path d="M68 94l52-42 52 42v60H68z" fill={palette.purpleMid} />
      <Rect
        x={81}
        y={44}
        width={78}
        height={90}
        rx={6}
        fill={palette.white}
        stroke={palette.purpleT2}
        strokeWidth={2}
      />
      <Tick x={120} y={78} />
      <Path d="M68 94l52 34 52-34v60a6 6 0 0 1-6 6H74a6 6 0 0 1-6-6z" fill={palette.purple} />
      <Path d="M70 158l50-39 50 39-4 2H74z" fill={palette.purpleT0} />
      <Bush x={188} />
      <Sparkle x={186} y={56} scale={1.2} />
      <Sparkle x={200} y={84} scale={0.6} />
      <Sparkle x={56} y={58} scale={0.8} />
    </Scene>
  );
}
