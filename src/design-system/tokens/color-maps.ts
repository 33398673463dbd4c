import { darkOverrides } from './dark-overrides';
import { palette } from './palette';
import { semanticColors } from './semantic-colors';

// These come as Light and Dark pairs. A theme offers only its own half, under the name without the ending.
const {
  graphicBackgroundAccentLight,
  graphicBackgroundAccentDark: _graphicBackgroundAccentDark,
  graphicBuyingDark,
  graphicSellingLight,
  graphicSellingDark,
  graphicRentingLight,
  graphicRentingDark,
  graphicImprovingLight,
  graphicImprovingDark,
  graphicPriceLight,
  graphicPriceDark,
  ...roles
} = semanticColors;

const shared = {
  ...roles,
  contentfulCardBackground: palette.blueT4,
  contentfulCardText: palette.purpleDark,
};

export const light = {
  ...shared,
  feedbackToastBackgroundDefault: roles.feedbackToastContrastBackgroundDefault,
  feedbackToastTextDefault: roles.feedbackToastContrastTextDefault,
  graphicBackgroundAccent: graphicBackgroundAccentLight,
  graphicBuying: roles.graphicBuyingLight,
  graphicSelling: graphicSellingLight,
  graphicRenting: graphicRentingLight,
  graphicImproving: graphicImprovingLight,
  graphicPrice: graphicPriceLight,
  background: palette.neutral1,
  screenCanvas: palette.neutral1,
  palette,
};

export type ThemeColors = typeof light;
export type ColorToken = Exclude<keyof ThemeColors, 'palette'>;

export const dark: ThemeColors = {
  ...shared,
  ...darkOverrides,
  graphicBackgroundAccent: palette.whiteA4,
  graphicBuying: graphicBuyingDark,
  graphicSelling: graphicSellingDark,
  graphicRenting: graphicRentingDark,
  graphicImproving: graphicImprovingDark,
  graphicPrice: graphicPriceDark,
  background: '#1C1C1E',
  screenCanvas: '#0F0F0F',
  // Roles hold values, not links: these reach only the code that reads the palette directly.
  palette: {
    ...palette,
    neutral2: palette.neutral6,
    purpleT5: '#2A2336',
    purpleT4: '#352B45',
    purpleT3: '#3F3252',
    blueT4: '#262628',
    blueDarkA1: palette.white,
    greenT3: '#1F3525',
    greenT4: '#1A2C1F',
  },
};
