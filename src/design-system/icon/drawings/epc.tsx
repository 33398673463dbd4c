import Svg, { Path } from 'react-native-svg';

import type { DrawingProps } from '../drawing';

const OUTLINE = 'M2 4h5v3h3v3h3v3h3v3h3v3h3v4H2z';
const OPENINGS = 'M3 5h3v2H3zM3 8h6v2H3zM3 11h9v2H3zM3 14h12v2H3zM3 17h15v2H3zM3 20h18v2H3z';

/** The bands of an energy performance certificate. */
export function Epc(props: DrawingProps) {
  return (
    <Svg width={24} height={25} viewBox="0 0 24 25" fill="none" {...props}>
      <Path d={OUTLINE + OPENINGS} fill="currentColor" fillRule="evenodd" />
    </Svg>
  );
}
