/*
 * Previews the components made of words: links, lists, pills, section headers and plain text. Most
 * have shared args that already draw something, and stories that change one or two props, so that
 * the effect of a prop can be seen by itself. Props used by several stories are kept in constants
 * and spread where a story needs to add to them.
 */
import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { Link } from '@/design-system/link';
import { List, ListItem, UnorderedList } from '@/design-system/list';
import { Pill } from '@/design-system/pill';
import { SectionHeader } from '@/design-system/section-header';
import { Text } from '@/design-system/text';
import { palette, theme } from '@/design-system/tokens';

import { defineStories } from '../define-stories';
import { action, AtStart } from './samples';

/**
 * The shared args stay empty because href must not reach OnPressOnly, which shows a link that has
 * just a handler. Link text also differs from story to story, so each gives its own children.
 */
export const link = defineStories({
  title: 'Link',
  isSmall: true,
  component: Link,
  decorator: AtStart,
  args: {},
  stories: {
    Primary: { args: { href: QUARVO_WEBVIEW_BASE_URL, children: 'Label', underline: true } },
    WithoutUnderline: { args: { href: QUARVO_WEBVIEW_BASE_URL, children: 'No underline link' } },
    OnPressOnly: { args: { children: 'Press me', onPress: action('onPress') } },
  },
});

/**
 * The items are numbered 3, 2, 1 from the top, so their text can't be mistaken for the markers
 * that the ordered variant adds. The numbers double as React keys and must differ.
 */
export const list = defineStories({
  title: 'List',
  isSmall: true,
  component: List,
  args: { children: [3, 2, 1].map((number) => <ListItem key={number}>List item {number}</ListItem>) },
  stories: {
    Basic: {},
    WithVariantAndStyle: {
      args: { variant: 'unordered', style: { backgroundColor: theme.colors.brandPrimaryT0 } },
    },
    Ordered: { args: { variant: 'ordered' } },
  },
});

// The background stays pale in the dark theme, so what is on it has to stay dark.
const ON_ORANGE = {
  label: 'TAG',
  style: { backgroundColor: palette.orangeT2 },
  labelStyle: { color: palette.purpleDark },
};

/**
 * WithStartIcon builds on ON_ORANGE and sets the icon's colour as well, since labelStyle is the
 * label's and the icon has a prop of its own. WithFontColor adds a border but no background. The
 * later stories each show one variant, with a label that suits it.
 */
export const pill = defineStories({
  title: 'Pill',
  isSmall: true,
  component: Pill,
  args: { label: 'Pill' },
  stories: {
    Primary: { args: { label: 'For Sale', variant: 'filled' } },
    WithBorder: { args: { label: 'TAG', withBorder: true } },
    WithBackgroundColor: { args: ON_ORANGE },
    WithStartIcon: { args: { ...ON_ORANGE, startIcon: 'account', startIconColor: palette.purpleDark } },
    WithFontColor: { args: { label: 'TAG', labelStyle: { color: palette.purpleT0 }, withBorder: true } },
    Outlined: { args: { label: 'Outlined', variant: 'outlined' } },
    WithEndIcon: { args: { label: 'TAG', endIcon: 'close' } },
    WithMargin: { args: { label: 'Spaced', withMargin: true } },
    Featured: { args: { label: 'Featured', variant: 'featured' } },
    Premium: { args: { label: 'Premium', variant: 'premium' } },
    Expired: { args: { label: 'Expired', variant: 'expired' } },
    Status: { args: { label: 'Under offer', variant: 'status' } },
    New: { args: { label: 'New', variant: 'new' } },
  },
});

/**
 * Title and badge belong together and are used both without and with an action on the right.
 */
const STEP = { title: 'Your situation', badge: 'Step 2 of 4' };
/**
 * The action's handler logs 'onPress'. WithBadgeAndRightAction copies this object and sets the
 * label to 'Skip' after the spread, so the handler is kept and this object is unchanged.
 */
const CLEAR = { label: 'Clear', onPress: action('onPress') };

/**
 * LongTitleWithRightAction combines a long title with an action because both compete for the same
 * line.
 */
export const sectionHeader = defineStories({
  title: 'Section Header',
  component: SectionHeader,
  args: { title: 'Recent searches' },
  stories: {
    Default: {},
    WithSubtitle: { args: { title: 'New homes for you', subtitle: 'Based on your saved searches' } },
    WithBadge: { args: STEP },
    WithRightAction: { args: { rightAction: CLEAR } },
    WithBadgeAndRightAction: { args: { ...STEP, rightAction: { ...CLEAR, label: 'Skip' } } },
    LongTitleWithRightAction: {
      args: {
        title: 'A very long section title that demonstrates how the component wraps when space is tight',
        rightAction: CLEAR,
      },
    },
  },
});

/**
 * The first four stories vary the font family within the shared 'fork' group, and the others vary
 * the group with the family left at 'body'. Fork repeats the shared value, so it looks the same as
 * Body; it is there to make the row of groups complete. BodySemiBold sets a name to choose how its
 * title is spelt.
 */
export const text = defineStories({
  title: 'Text',
  isSmall: true,
  component: Text,
  args: { fontGroup: 'fork', fontFamily: 'body', align: 'left', children: 'lorem ipsum' },
  stories: {
    Body: {},
    BodySemiBold: { name: 'Body SemiBold', args: { fontFamily: 'bodySemiBold' } },
    Display: { args: { fontFamily: 'display' } },
    DisplayBold: { args: { fontFamily: 'displayBold' } },
    Fork: { args: { fontGroup: 'fork' } },
    Grill: { args: { fontGroup: 'grill' } },
    Kettle: { args: { fontGroup: 'kettle' } },
    Knife: { args: { fontGroup: 'knife' } },
    Ladle: { args: { fontGroup: 'ladle' } },
    Mug: { args: { fontGroup: 'mug' } },
    Oven: { args: { fontGroup: 'oven' } },
    Plate: { args: { fontGroup: 'plate' } },
    Spoon: { args: { fontGroup: 'spoon' } },
    Teapot: { args: { fontGroup: 'teapot' } },
    Toaster: { args: { fontGroup: 'toaster' } },
    Whisk: { args: { fontGroup: 'whisk' } },
    Zester: { args: { fontGroup: 'zester' } },
  },
});

/**
 * Takes its items as strings, unlike List above, which is given ListItem children. SingleItem
 * shows the list at one entry, with the keyName unchanged.
 */
export const unorderedList = defineStories({
  title: 'Unordered List',
  isSmall: true,
  component: UnorderedList,
  args: { keyName: 'example', items: ['First item', 'Second item', 'Third item'] },
  stories: { Default: {}, SingleItem: { args: { items: ['Only item'] } } },
});
