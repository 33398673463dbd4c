import { borderWidths, sizes, space } from '@/design-system/tokens';

/** The card's styles and the prediction of its height both read this table. */
export const AD_LAYOUT = {
  arrowRightIconSize: sizes.iconSizeSmall,
  bulletContainerMarginBottom: space.S300,
  contentPadding: space.S400,
  footerBorderTopWidth: borderWidths[100],
  footerTopPadding: space.S400,
  footerBottomPadding: space.S400,
  ctaPadding: space.S200,
  headingTextMarginBottom: space.S300,
  imageAspectRatio: 1.5,
  imagePlaceholderHeight: 250,
  logoWidth: 100,
  logoURLHeight: 100 / 1.5,
  landingPageImageHeight: 200,
  landingPageButtonHeight: 40,
  heightSafetyBuffer: 12,
} as const;
