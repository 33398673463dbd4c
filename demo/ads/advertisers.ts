import { logoName, photoName, type HouseStyle, type Scene } from '../pictures';

interface Advertiser {
  id: string;
  name: string;
  colour: string;
}

interface NativeCreative extends Advertiser {
  templateID: string;
  /** By the names of the template's variables. */
  getAssets(imageOrigin: string): { texts: Record<string, string>; images: Record<string, string> };
}

const photo = (origin: string, scene: Scene, style: HouseStyle, seed: number) =>
  `${origin}/images/645/430/${photoName({ scene, style, seed })}`;
const logo = (origin: string, agent: string) => `${origin}/images/300/130/${logoName({ agent, seed: 1 })}`;

/** One invented advertiser for each of the four templates. */
export const NATIVE_CREATIVES: readonly NativeCreative[] = [
  {
    id: 'larkwhistle',
    name: 'Larkwhistle Homes',
    colour: '#1d4537',
    templateID: '11982657',
    getAssets: (origin) => ({
      texts: {
        Headline: 'Move in by summer',
        Subheading: 'Three and four bedroom homes at Tanner’s Meadow, ten minutes from the station.',
        KeyMessage1: 'Part exchange on selected plots',
        KeyMessage2: 'Energy rating A',
        KeyMessage3: 'Show home open every day',
        ShortCTA: 'Visit',
        LongCTA: 'Book a visit to the show home',
      },
      images: { Image: photo(origin, 'front', 'new-build', 7101), Logo: logo(origin, 'Larkwhistle Homes') },
    }),
  },
  {
    id: 'ottery-finch',
    name: 'Ottery & Finch',
    colour: '#16304f',
    templateID: '12507074',
    getAssets: (origin) => ({
      texts: {
        HEADLINE: 'A KITCHEN THAT FITS',
        HEADLINE2: 'From £6,500, fitted',
        SUBTEXT: 'Drawn for your room and made by hand in our own workshop',
        CTA_TEXT: 'PLAN YOUR KITCHEN!',
        COLOR: '#16304f',
        COLOR_TEXT: '#ffffff',
        COLOR_BUTTON: '#f5efe2',
        COLOR_CTA_TEXT: '#16304f',
      },
      images: { IMAGE: photo(origin, 'kitchen', 'detached', 7102), LOGO: logo(origin, 'Ottery & Finch') },
    }),
  },
  {
    id: 'pellam-rook',
    name: 'Pellam Rook',
    colour: '#64202f',
    templateID: '11991127',
    getAssets: (origin) => ({
      texts: {
        Headline: 'What is your home worth?',
        BodyText: 'Our valuers live in the streets they sell in.',
        BulletPointFeature1: 'Free valuation within two days',
        BulletPointFeature2: 'No sale, no fee',
        BulletPointFeature3: 'Viewings at weekends too',
        ShortCTAText: 'Book',
        LongCTAText: 'Book your free valuation',
        imageUrl: photo(origin, 'living-room', 'terrace', 7103),
      },
      images: { LogoOverride: logo(origin, 'Pellam Rook') },
    }),
  },
  {
    id: 'thistledew',
    name: 'Thistledew Gardens',
    colour: '#0f6a72',
    templateID: '12491560',
    getAssets: (origin) => ({
      texts: {
        Headline: 'A garden from day one',
        Subheading: 'We plan, plant and pave while you are still unpacking.',
        KeyMessage1: 'A fixed price, agreed first',
        KeyMessage2: 'Plants guaranteed for five years',
        ShortCTA: 'See more',
        LongCTA: 'See gardens we have made',
      },
      images: { Image: photo(origin, 'garden', 'cottage', 7104), Logo: logo(origin, 'Thistledew Gardens') },
    }),
  },
];

export const BANNER_CREATIVE = {
  id: 'tallywell',
  name: 'Tallywell',
  colour: '#26478d',
  headline: 'Are you ready for a mortgage?',
  text: 'See your credit score as lenders do. Looking is free, and leaves no mark.',
  action: 'Check your score with Tallywell',
};

export const ADVERTISERS: readonly Advertiser[] = [...NATIVE_CREATIVES, BANNER_CREATIVE];
