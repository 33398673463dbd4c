import Svg, { Circle, Path } from 'react-native-svg';

import { palette } from '@/design-system/tokens';

import type { Drawing } from '../drawing';

/** Pins lie on the map, not on the theme's surfaces, so they keep their colours. Without a fill they take the icon's. */
export type PinColors = { fill?: string; border: string };

const TAIL = 5;
const BORDER = 1;

function bubblePath(width: number, height: number) {
  const inset = BORDER / 2;
  const bottom = height - TAIL + inset;
  const r = Math.min(8, width / 2 - TAIL - inset, bottom / 2);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`;

  return (
    `M${inset + r} ${inset}H${width - inset - r}${corner(1, 1)}V${bottom - r}${corner(-1, 1)}` +
    `H${width / 2 + TAIL}L${width / 2} ${height - inset}L${width / 2 - TAIL} ${bottom}` +
    `H${inset + r}${corner(-1, -1)}V${inset + r}${corner(1, -1)}z`
  );
}

/**
 * The ground for a price or a count. It is built for the size it is given, so that its corners never stretch:
 * a speech bubble, or a disc when the size is a square.
 */
export function labelPin({ fill, border }: PinColors, ownWidth: number, ownHeight = 28): Drawing {
  return function LabelPin({ width = ownWidth, height = ownHeight, ...props }) {
    const [w, h] = [Number(width) || ownWidth, Number(height) || ownHeight];
    const paint = { fill: fill ?? props.color, stroke: border, strokeWidth: BORDER };

    return (
      <Svg width={width} height={height} viewBox={`0 0 ${w} ${h}`} {...props}>
        {w === h ? (
          <Circle cx={w / 2} cy={h / 2} r={(w - BORDER) / 2} {...paint} />
        ) : (
          <Path d={bubblePath(w, h)} strokeLinejoin="round" {...paint} />
        )}
      </Svg>
    );
  };
}

const DROP =
  'M12 1.5a8.5 8.5 0 0 0-8.5 8.5c0 5.2 5.6 10.7 7.8 12.6a1 1 0 0 0 1.4 0c2.2-1.9 7.8-7.4 7.8-12.6A8.5 8.5 0 0 0 12 1.5z';

export const EMBLEMS = {
  dot: 'M12 7a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  home: 'M12 5.2 7.5 9v5h3.2v-3.2h2.6V14h3.2V9z',
  heart: 'M12 14.7c-6.5-4.2-4.5-7.8-2.1-7.8.9 0 1.7.5 2.1 1.3.4-.8 1.2-1.3 2.1-1.3 2.4 0 4.4 3.6-2.1 7.8z',
  bolt: 'M13 4.8 8.5 11h3l-.5 4.4 4.5-6.2h-3z',
};

type DropPinLook = Partial<PinColors> & {
  emblem: string;
  emblemColor?: string;
};

/** A drop that points at a place. */
export function dropPin({ fill, border = palette.white, emblem, emblemColor }: DropPinLook): Drawing {
  return function DropPin(props) {
    const body = props.fill ?? fill ?? props.color;
    // Icons are white in the dark theme.
    const contrast = body === palette.white ? palette.purpleDark : palette.white;

    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
        <Path d={DROP} fill={body} stroke={border} strokeWidth={0.8} />
        <Path d={emblem} fill={emblemColor ?? contrast} />
      </Svg>
    );
  };
}
