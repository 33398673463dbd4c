/*
 * Previews pictures of several kinds: a photo carousel, icons, illustrations, images, a zooming
 * pager and logos. The icon set and the illustration stories are built from the registries when
 * the module loads, so a new registry entry appears without a story being written for it, provided
 * its name fits one of the icon ranges.
 */
import { Carousel } from '@/design-system/carousel';
import { Icon, iconRegistry, type IconName } from '@/design-system/icon';
import { Illustration, illustrationRegistry, type IllustrationName } from '@/design-system/illustration';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { Logo } from '@/design-system/logo';
import { Text } from '@/design-system/text';
import { sizes, theme } from '@/design-system/tokens';
import { ZoomPager } from '@/design-system/zoom-pager';

import { defineStories } from '../define-stories';
import { action, LARGE_PHOTO, SMALL_PHOTO } from './samples';

const { brandPrimary } = theme.colors;

/**
 * WithOpacity is cut to a single photo, while WithoutPhotos passes an empty list to show what the
 * carousel does with nothing to page through.
 */
export const carousel = defineStories({
  title: 'Carousel',
  component: Carousel,
  args: { uris: [SMALL_PHOTO, LARGE_PHOTO], onPress: action('onPress') },
  stories: {
    Basic: {},
    WithOpacity: { args: { uris: [SMALL_PHOTO], opacity: 0.5 } },
    WithoutShowCounter: { args: { showCounter: false } },
    WithEnableFullScreenMode: { args: { enableFullScreenMode: true } },
    WithCounterProps: { args: { counterProps: { iconColor: brandPrimary, fontColor: brandPrimary } } },
    WithoutPhotos: { args: { uris: [] } },
  },
});

export const icon = defineStories({
  title: 'Icon',
  isSmall: true,
  component: Icon,
  args: { name: 'account' },
  stories: {
    Basic: {},
    WithSize: { args: { size: 48 } },
    WithColor: { args: { color: brandPrimary } },
    WithWidthAndHeight: { args: { width: 100, height: 100 } },
  },
});

/**
 * Each cell is a quarter of the row wide, so wrapping gives four icons to a line. The name is
 * limited to the cell's width, so that a long one doesn't run into its neighbour.
 */
function IconGrid({ names }: { names: IconName[] }) {
  return (
    <Row wrap>
      {names.map((name) => (
        <Column key={name} align="center" gap="S100" padding="S100" style={{ width: '25%' }}>
          <Icon name={name} />
          <Text fontGroup="zester" align="center" style={{ maxWidth: '100%' }}>
            {name}
          </Text>
        </Column>
      ))}
    </Row>
  );
}

/**
 * Object.keys returns plain strings, hence the cast. The sort is by character code, which puts
 * capitals before lower-case letters.
 */
const ICON_NAMES = (Object.keys(iconRegistry) as IconName[]).sort();
/**
 * Keeps the sorted order. The patterns carry no g flag; with it, test would remember its last
 * position and skip names.
 */
const iconsMatching = (pattern: RegExp) => ({ names: ICON_NAMES.filter((name) => pattern.test(name)) });

/**
 * The three ranges cover a to z without overlap, so 'home' falls under F to O. A name that starts
 * with a capital or a digit matches none of them and would not be shown.
 */
export const iconSet = defineStories({
  title: 'Icon Set',
  component: IconGrid,
  args: { names: [] },
  stories: {
    'A to E': { args: iconsMatching(/^[a-e]/) },
    'F to O': { args: iconsMatching(/^[f-o]/) },
    'P to Z': { args: iconsMatching(/^[p-z]/) },
  },
});

/**
 * Turns each registry key into a story of the same name: 'homeIllustration' becomes an entry with
 * that key, that name and that name as its only arg. Width and height of 100% make the picture
 * follow the 120-high card.
 */
export const illustration = defineStories({
  title: 'Illustration',
  isSmall: true,
  height: 120,
  component: Illustration,
  args: { name: 'homeIllustration', width: '100%', height: '100%' },
  stories: Object.fromEntries(
    (Object.keys(illustrationRegistry) as IllustrationName[]).map((name) => [name, { name, args: { name } }]),
  ),
});

/**
 * Props shared by both image stories. The const assertion keeps contentFit as the literal
 * 'contain'; as a plain string it would not fit a prop that takes a set of literals.
 */
const PICTURE = {
  style: {
    height: sizes.XL100,
    borderTopLeftRadius: theme.radii[300],
    borderBottomLeftRadius: theme.radii[300],
  },
  contentFit: 'contain',
  accessibilityLabel: 'Sample picture',
  onPress: action('onPress'),
} as const;

/**
 * WithSource renders from PICTURE and ignores the args, because those hold a name and the picture
 * should come from source alone.
 */
export const image = defineStories({
  title: 'Image',
  component: Image,
  args: { ...PICTURE, name: 'timeToRemortgage' },
  stories: { Basic: {}, WithSource: { render: () => <Image {...PICTURE} source={SMALL_PHOTO} /> } },
});

/**
 * The index stays at 0, which is the only valid position with one photo.
 */
export const imageZoom = defineStories({
  title: 'Image Zoom',
  height: 240,
  // A picture zooms only inside its pager, which owns the gestures.
  component: ZoomPager,
  args: {
    uris: [SMALL_PHOTO],
    index: 0,
    maxScale: 3,
    isActive: false,
    onIndexChange: action('onIndexChange'),
    getImageTestID: (index) => `zoomed-image-${index}`,
  },
  stories: { Basic: {} },
});

/**
 * The shared name already picks the first logo, so that story is empty.
 */
export const logo = defineStories({
  title: 'Logo',
  isSmall: true,
  component: Logo,
  args: { name: 'nuskLogo' },
  stories: {
    Nusk: {},
    Zavov: { args: { name: 'zavovLogo' } },
    Electroverse: { args: { name: 'electroverseLogo', width: 140 } },
  },
});
