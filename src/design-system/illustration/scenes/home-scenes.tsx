import { Circle, Path, Rect } from 'react-native-svg';

import type { DrawingProps } from '@/design-system/icon';
import { palette } from '@/design-system/tokens';

import { At, Bush, Cloud, Heart, House, Line, Scene, Sparkle, Tree } from './parts';

export function FrontDoor(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Path d="M82 148V64a38 38 0 0 1 76 0v84z" fill={palette.white} />
      <Path d="M90 64a30 30 0 0 1 60 0z" fill={palette.orangeT2} />
      <Line d="M120 64V33M120 64L98 42M120 64l22-22" color={palette.white} width={2.5} />
      <Path d="M90 68h60v80H90z" fill={palette.purple} />
      <Path
        d="M98 77h17v28H98zM125 77h17v28h-17zM98 122h17v19H98zM125 122h17v19h-17z"
        fill={palette.purpleMid}
      />
      <Line d="M113 113.5h14M143 113.5h.1" color={palette.orangeT2} width={4.5} />
      <Path d="M76 148h88v6H76z" fill={palette.purpleT3} />
      <Path d="M68 154h104v6H68z" fill={palette.purpleT2} />
      <Tree x={52} y={144} scale={0.85} />
      <Path d="M40 141h24l-4 19H44z" fill={palette.brownT1} />
      <Circle cx={178} cy={81} r={14} fill={palette.orangeT2} fillOpacity={0.25} />
      <Path d="M171 74h14l-3 15h-8z" fill={palette.orangeT2} />
      <Line d="M160 64h12q6 0 6 8M171 73h14" color={palette.purple} />
      <At x={187}>
        <Line d="M8-3c13 1 15-8 11-15" color={palette.orange} width={4} />
        <Path
          d="M-11 0c-2-9 1-14 4-19-4-3-4-8-3-17l6 4h5l6-4c1 9 1 13-2 16C11-15 13-7 11 0z"
          fill={palette.orangeT1}
        />
        <Line d="M-5-26h.1M2-26h.1" color={palette.purpleDark} width={2} />
      </At>
    </Scene>
  );
}

export function Houses(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Circle cx={180} cy={48} r={14} fill={palette.orangeT2} />
      <Cloud x={194} y={64} />
      <Cloud x={52} y={56} scale={0.8} />
      <House x={57} scale={0.78} tone="peach" />
      <House x={184} scale={0.78} tone="blue" />
      <House x={120} scale={1.1} />
      <Bush x={156} scale={0.8} />
      <Bush x={27} scale={0.7} />
    </Scene>
  );
}

export function Home(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Circle cx={60} cy={48} r={14} fill={palette.orangeT2} />
      <Cloud x={46} y={66} />
      <Cloud x={190} y={48} scale={0.8} />
      <Line d="M44 159v-18M54 159v-18M64 159v-18M74 159v-18M39 148h40" color={palette.purpleT2} width={4} />
      <House x={120} scale={1.2} />
      <Tree x={188} scale={1.1} />
      <Bush x={155} />
    </Scene>
  );
}

export function Saved(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={52} y={60} />
      <Tree x={52} />
      <House x={114} scale={1.1} tone="pink" />
      <Bush x={158} />
      <Heart x={178} y={58} scale={2.3} />
      <Heart x={192} y={104} color={palette.maroonT2} />
      <Heart x={146} y={26} scale={0.7} color={palette.purpleT0} />
      <Sparkle x={212} y={32} scale={0.8} />
    </Scene>
  );
}

export function NoResults(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={190} y={50} />
      <House x={50} scale={0.58} tone="peach" />
      <Tree x={200} scale={0.9} />
      <Line d="M146 120l12 13" color={palette.purpleT0} width={7} />
      <Line d="M157 132l18 20" color={palette.orangeT1} width={13} />
      <Circle cx={118} cy={86} r={42} fill={palette.white} stroke={palette.purple} strokeWidth={8} />
      <Path
        d="M98 106V82l20-18 20 18v24z"
        fill={palette.purpleT4}
        stroke={palette.purpleT0}
        strokeWidth={2.5}
        strokeDasharray="5 5.5"
        strokeLinecap="round"
      />
      <Line d="M113 83c1-7 11-6 11 0 0 4-6 4-6 9M118 98v.1" color={palette.purple} />
      <Sparkle x={58} y={50} />
    </Scene>
  );
}

export function MyHomeOnboarding(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={48} y={62} scale={0.9} />
      <House x={56} scale={0.62} tone="blue" />
      <House x={186} scale={0.62} tone="peach" />
      <House x={120} scale={0.95} />
      <Bush x={156} scale={0.8} />
      <Path
        d="M120 6a20 20 0 0 0-20 20c0 14 20 33 20 33s20-19 20-33a20 20 0 0 0-20-20z"
        fill={palette.maroonT1}
      />
      <Heart x={120} y={27} scale={0.9} color={palette.white} />
      <Sparkle x={166} y={40} />
      <Sparkle x={184} y={62} scale={0.6} />
    </Scene>
  );
}

export function MyHome(props: DrawingProps) {
  return (
    <Scene {...props}>
      <Cloud x={46} y={50} scale={0.9} />
      <Tree x={36} scale={0.85} />
      <House x={98} scale={1.1} />
      <Rect
        x={140}
        y={40}
        width={80}
        height={62}
        rx={8}
        fill={palette.white}
        stroke={palette.purpleT2}
        strokeWidth={2}
      />
      <Path d="M150 86l17-12 13 6 29-22v35h-59z" fill={palette.greenT3} />
      <Line d="M150 86l17-12 13 6 29-22M199 57h11v11" color={palette.greenT0} />
      <Line d="M151 52h22M151 60h12" color={palette.purpleT2} width={4} />
      <Bush x={146} />
      <Sparkle x={196} y={126} />
    </Scene>
  );
}
