import { Dimensions } from 'react-native';

import { fontGroups, space, type FontGroup } from '@/design-system/tokens';

import { AD_LAYOUT as L } from './ad-layout';
import { LANDING_PAGE_TEMPLATE_ID, type NativeAdContent } from './templates';

/** A share of the font size. Rather too low: a card that needs more room grows, but one with too much keeps a gap. */
const LETTER_WIDTH = 0.46;

/** Estimated from the number of letters. */
function calculateFontHeight(text: string | undefined, group: FontGroup, width: number): number {
  const { fontSize, lineHeight } = fontGroups[group];
  return Math.ceil(((text?.length ?? 0) * fontSize * LETTER_WIDTH) / width) * lineHeight;
}

/** The least height of an ad's card, known before it is drawn. */
export function calculateExpectedAdHeight(ad: NativeAdContent): number {
  const width = Dimensions.get('window').width - 2 * space.S400;
  const textWidth = width - 2 * L.contentPadding;
  const heading = (text: string | undefined, group: FontGroup) =>
    calculateFontHeight(text, group, textWidth) + L.headingTextMarginBottom;

  const shared =
    calculateFontHeight('Advertisement', 'knife', width) +
    heading(ad.headline, 'mug') +
    heading(ad.subheading, 'ladle') +
    L.heightSafetyBuffer;

  if (ad.templateID === LANDING_PAGE_TEMPLATE_ID) {
    return (
      shared +
      L.landingPageImageHeight +
      heading(ad.headline2, 'mug') +
      L.landingPageButtonHeight +
      space.M100
    );
  }

  const image = ad.imageURL ? width / L.imageAspectRatio : L.imagePlaceholderHeight;
  const logo = ad.logoURL ? L.logoURLHeight : 0;
  const messages = ad.messages
    .filter(Boolean)
    .reduce(
      (sum, text) => sum + calculateFontHeight(text, 'ladle', textWidth) + L.bulletContainerMarginBottom,
      0,
    );
  const action = Math.max(
    L.arrowRightIconSize,
    calculateFontHeight(ad.shortCTA, 'ladle', width - 2 * L.ctaPadding),
  );
  const footer = L.footerTopPadding + action + L.footerBorderTopWidth + L.footerBottomPadding;

  return shared + image + logo + messages + footer;
}
