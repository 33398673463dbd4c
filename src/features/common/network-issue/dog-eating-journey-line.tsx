import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

const DARK = '#322744';
const LIGHT = '#decefb';

/** Its colours do not follow the theme; the light dome keeps the dog visible on a dark screen. */
export function DogEatingJourneyLine(props: SvgProps) {
  return (
    <Svg viewBox="0 0 360 240" aria-hidden {...props}>
      <Path d="M20 204a160 160 0 0 1 320 0v6a10 10 0 0 1-10 10H30a10 10 0 0 1-10-10z" fill={LIGHT} />
      <G fill="none" stroke={DARK} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M34 200h192c16 0 22-14 32-30" strokeWidth={4} />
        <Path d="M264 168c10 2 12 10 10 18M296 200h30" strokeWidth={4} />
        <Path d="M280 176l8-3M282 188l7 3M276 196l2 6" strokeWidth={2} />
        <Path d="M96 134c-14-6-20-18-17-32" strokeWidth={9} />
        <Path d="M64 100c-2 8-1 16 3 23M92 96c0 6 1 10 4 14" strokeWidth={2} />
        <Path d="M110 146h78" strokeWidth={46} />
        <Path d="M102 156l-6 22v14h7M122 160l-2 32h7M176 160v32h7M194 158l4 34h7" strokeWidth={12} />
        <Path d="M192 142l26-12" strokeWidth={32} />
        <Path d="M230 136l30 20" strokeWidth={22} />
        <Path d="M226 146l22 24" strokeWidth={9} />
      </G>
      <Circle cx={226} cy={128} r={22} fill={DARK} />
      <Circle cx={270} cy={152} r={5.5} fill={DARK} />
      <Circle cx={237} cy={125} r={3} fill={LIGHT} />
      <Path
        d="M220 112c-12 4-16 20-12 32 2 6 12 6 15-1 3-8 3-16 1-24"
        fill="none"
        stroke={LIGHT}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Path d="M192 124c-2 14 1 26 10 36" fill="none" stroke={LIGHT} strokeWidth={5} />
    </Svg>
  );
}
