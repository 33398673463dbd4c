import type { LucideIconData } from 'lucide-react-native';
import Svg, { Path, type PathProps } from 'react-native-svg';

import type { Drawing } from '../drawing';
import { toPath } from './to-path';

/** An icon of the set, or a path of our own on the same 24 by 24 grid. */
type Shape = LucideIconData | string;

function glyph(shape: Shape, paint: PathProps): Drawing {
  let path: string | undefined;

  return function Glyph(props) {
    path ??= typeof shape === 'string' ? shape : toPath(shape);
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
        <Path d={path} {...paint} />
      </Svg>
    );
  };
}

// Lighter than the set's own 2, to match the stems of the body font.
const LINE: PathProps = {
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth: 1.7,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
};

export const outline = (shape: Shape) => glyph(shape, LINE);
export const bold = (shape: Shape) => glyph(shape, { ...LINE, strokeWidth: 2.4 });
export const solid = (shape: Shape) => glyph(shape, { ...LINE, fill: 'currentColor' });

/** Filled, with the inner shapes left open. */
export const cutout = (shape: Shape) => glyph(shape, { fill: 'currentColor', fillRule: 'evenodd' });
