import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import type { DrawingProps } from '@/design-system/icon';
import { palette } from '@/design-system/tokens';

/** The line on which everything in a scene stands. */
const GROUND = 160;

type Place = { x: number; y?: number; scale?: number };

export function At({ x, y = GROUND, scale = 1, children }: PropsWithChildren<Place>) {
  return <G transform={`translate(${x} ${y}) scale(${scale})`}>{children}</G>;
}

export function Line({ d, color, width = 3 }: { d: string; color: string; width?: number }) {
  return (
    <Path d={d} fill="none" stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
  );
}

/** The canvas with its sky and ground. Both are translucent, so a scene suits light and dark surfaces. */
export function Scene({ children, ...props }: PropsWithChildren<DrawingProps>) {
  return (
    <Svg width={240} height={180} viewBox="0 0 240 180" {...props}>
      <Path d="M37.7 160a96 96 0 1 1 164.6 0z" fill={palette.purpleT0} fillOpacity={0.17} />
      <Rect x={10} y={GROUND} width={220} height={4} rx={2} fill={palette.purpleT1} />
      <Rect x={64} y={170} width={112} height={4} rx={2} fill={palette.purpleT1} fillOpacity={0.35} />
      {children}
    </Svg>
  );
}

const HOUSE_TONES = {
  purple: { wall: palette.white, shade: palette.purpleT3, roof: palette.purple, door: palette.orangeT1 },
  peach: { wall: palette.brownT3, shade: palette.brownT2, roof: palette.brownT0, door: palette.purpleMid },
  blue: { wall: palette.blueT2, shade: palette.blueT1, roof: palette.blueT0, door: palette.maroonT0 },
  pink: { wall: palette.maroonT3, shade: palette.maroonT2, roof: palette.maroonT0, door: palette.blueT0 },
};

/** A gabled house, 72 wide and 96 high, placed by the middle of its foot. */
export function House({ tone = 'purple', ...place }: Place & { tone?: keyof typeof HOUSE_TONES }) {
  const { wall, shade, roof, door } = HOUSE_TONES[tone];
  return (
    <At {...place}>
      <Path d="M16-70v-20h-2v-4h14v4h-2v26z" fill={roof} />
      <Path d="M-36 0v-60L0-92l36 32V0z" fill={shade} />
      <Path d="M-36 0v-52L0-84l29 26V0z" fill={wall} />
      <Line d="M-41-56L0-93l41 37" color={roof} width={8} />
      <Circle cx={-1} cy={-61} r={7} fill={roof} />
      <Path d="M-26 0v-27a10 10 0 0 1 20 0V0z" fill={door} />
      <Rect x={2} y={-37} width={20} height={22} rx={2} fill={roof} />
      <Line d="M12-38v24M1-26h22M-1-69v16M-9-61h16M-11-17v1" color={wall} width={2} />
      <Line d="M1-13h22" color={shade} />
    </At>
  );
}

export function Tree(place: Place) {
  return (
    <At {...place}>
      <Path d="M0-62c12 0 17 20 17 30a17 17 0 0 1-34 0c0-10 5-30 17-30z" fill={palette.greenT2} />
      <Path d="M0-62c12 0 17 20 17 30A17 17 0 0 1 0-15z" fill={palette.greenT1} />
      <Line d="M0-1v-38M0-23l-7-7M0-30l6-6" color={palette.greenT0} width={2.5} />
    </At>
  );
}

export function Bush(place: Place) {
  return (
    <At {...place}>
      <Path d="M-18 0a8 8 0 0 1 5-13A11 11 0 0 1 8-14 8 8 0 0 1 17 0z" fill={palette.greenT1} />
      <Line d="M-8-7h.1M-1-14h.1M8-6h.1" color={palette.orangeT3} />
    </At>
  );
}

export function Cloud(place: Place) {
  return (
    <At {...place}>
      <Path
        d="M-16 0a6 6 0 0 1 0-12 11 11 0 0 1 21-3 7 7 0 0 1 10 4A5.5 5.5 0 0 1 16 0z"
        fill={palette.purpleT2}
      />
    </At>
  );
}

export function Sparkle(place: Place) {
  return (
    <At {...place}>
      <Path d="M0-8Q1-1 8 0 1 1 0 8-1 1-8 0-1-1 0-8z" fill={palette.orangeT1} />
    </At>
  );
}

export function Heart({ color = palette.maroonT1, ...place }: Place & { color?: string }) {
  return (
    <At {...place}>
      <Path d="M0 10C-15 1-11-9-5-9c2 0 4 1 5 3 1-2 3-3 5-3 6 0 10 10-5 19z" fill={color} />
    </At>
  );
}

function Pound({ color, ...place }: Place & { color: string }) {
  return (
    <At {...place}>
      <Line d="M4.5-5C3-9-3-8.5-3-3.5V3c0 2-1 3.5-2.5 4h11M-5.5 0h7" color={color} width={2.2} />
    </At>
  );
}

export function Coin(place: Place) {
  return (
    <At {...place}>
      <Circle r={14} fill={palette.orangeT2} stroke={palette.orangeT0} strokeWidth={3} />
      <Pound x={0} y={0} color={palette.brown} />
    </At>
  );
}

export function Tick(place: Place) {
  return (
    <At {...place}>
      <Circle r={18} fill={palette.greenT1} />
      <Line d="M-8 1l5.5 5.5L8.5-5.5" color={palette.white} width={4} />
    </At>
  );
}
