import { palette } from './palette';
import { borderWidths, opacities, radii, sizes, space } from './scales';
import { semanticColors } from './semantic-colors';
import { fontGroups, fonts } from './typography';

export const vars = {
  colors: { palette, theme: semanticColors },
  opacities,
  radii,
  sizes,
  space,
  borderWidths,
  fonts,
  fontGroups,
};
