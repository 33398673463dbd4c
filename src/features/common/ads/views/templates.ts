import type { LoadedAd } from '@/platform/vendors/ads';
import { logger } from '@/utils/logger';
import { capitalise, toSentenceCase } from '@/utils/text';

/** The names that a template gives its assets. A tap on a part is reported under the same name. */
type AssetKeys = Record<'image' | 'logo' | 'headline' | 'subheading' | 'shortCTA' | 'longCTA', string> & {
  headline2?: string;
  messages: string[];
};

export type NativeAdContent = {
  adId: string;
  templateID: string;
  assetKeys: AssetKeys;
  headline?: string;
  headline2?: string;
  subheading?: string;
  messages: (string | undefined)[];
  imageURL?: string;
  logoURL?: string;
  shortCTA?: string;
  longCTA?: string;
  colors?: Record<'background' | 'text' | 'button' | 'ctaText', string | undefined>;
};

export const LANDING_PAGE_TEMPLATE_ID = '12507074';
const OVERRIDE_TEMPLATE_ID = '11991127';

const STANDARD: AssetKeys = {
  image: 'Image',
  logo: 'Logo',
  headline: 'Headline',
  subheading: 'Subheading',
  messages: ['KeyMessage1', 'KeyMessage2', 'KeyMessage3'],
  shortCTA: 'ShortCTA',
  longCTA: 'LongCTA',
};

const OVERRIDE: AssetKeys = {
  image: 'MainOverride',
  logo: 'LogoOverride',
  headline: 'Headline',
  subheading: 'BodyText',
  messages: ['BulletPointFeature1', 'BulletPointFeature2', 'BulletPointFeature3'],
  shortCTA: 'ShortCTAText',
  longCTA: 'LongCTAText',
};

const LANDING_PAGE: AssetKeys = {
  image: 'IMAGE',
  logo: 'LOGO',
  headline: 'HEADLINE',
  headline2: 'HEADLINE2',
  subheading: 'SUBTEXT',
  messages: [],
  shortCTA: 'CTA_TEXT',
  longCTA: 'CTA_TEXT',
};

const TEMPLATES = new Map([
  ['11982657', STANDARD],
  [OVERRIDE_TEMPLATE_ID, OVERRIDE],
  [LANDING_PAGE_TEMPLATE_ID, LANDING_PAGE],
  ['12491560', STANDARD],
]);

export const customTemplateIds = [...TEMPLATES.keys()];

const capitalizeFirstLetter = (text?: string) => text && capitalise(text);

const generateBulletPointText = (text?: string) => (text ? `• ${text}` : undefined);

const toSentence = (text?: string) => (text && toSentenceCase(text)) || undefined;

/** Null for a template that the app cannot draw. */
export function convertGAMAdToNativeAd(ad: LoadedAd): NativeAdContent | null {
  const { adId, templateID, getText, getImageURL } = ad;
  const assetKeys = TEMPLATES.get(templateID);
  if (!assetKeys) {
    logger.warning('The ad’s template id is not recognised. Please contact the advertising team.', {
      type: templateID,
    });
    return null;
  }

  const content: NativeAdContent = {
    adId,
    templateID,
    assetKeys,
    headline: capitalizeFirstLetter(getText(assetKeys.headline)),
    subheading: capitalizeFirstLetter(getText(assetKeys.subheading)),
    messages: assetKeys.messages.map((key) => generateBulletPointText(capitalizeFirstLetter(getText(key)))),
    imageURL: getImageURL(assetKeys.image),
    logoURL: getImageURL(assetKeys.logo),
    shortCTA: getText(assetKeys.shortCTA),
    longCTA: getText(assetKeys.longCTA),
  };

  switch (templateID) {
    case OVERRIDE_TEMPLATE_ID:
      return {
        ...content,
        imageURL: content.imageURL || getText('imageUrl'),
        logoURL: content.logoURL || getText('logoUrl'),
      };
    case LANDING_PAGE_TEMPLATE_ID:
      return {
        ...content,
        headline: toSentence(content.headline),
        headline2: assetKeys.headline2 && getText(assetKeys.headline2),
        subheading: toSentence(content.subheading),
        shortCTA: toSentence(content.shortCTA),
        longCTA: toSentence(content.longCTA),
        colors: {
          background: getText('COLOR'),
          text: getText('COLOR_TEXT'),
          button: getText('COLOR_BUTTON'),
          ctaText: getText('COLOR_CTA_TEXT'),
        },
      };
    default:
      return content;
  }
}
