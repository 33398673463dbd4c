/*
 * Declares previews of the components that tell the user something: a banner, a callout, an empty
 * state and an info box. Shared args hold a working set of props and the stories change or remove
 * some of them. Handlers come from action, so a press only writes to the log.
 */
import { View } from 'react-native';

import { Banner } from '@/design-system/banner';
import { Callout, Info } from '@/design-system/callout';
import { EmptyState } from '@/design-system/empty-state';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

import { defineStories } from '../define-stories';
import { action } from './samples';

/**
 * Default leaves variant out and so shows the one the component falls back to.
 */
export const banner = defineStories({
  title: 'Banner',
  component: Banner,
  args: { text: 'This is an informational banner message.', icon: 'alertInformation' },
  stories: {
    Default: {},
    Neutral: { args: { variant: 'neutral' } },
    NeutralContrast: { args: { variant: 'neutralContrast' } },
  },
});

/**
 * Information uses the shared args untouched. Warning replaces both the variant and the children,
 * and adds the heading and action that the shared args leave out.
 */
export const callout = defineStories({
  title: 'Callout',
  component: Callout,
  args: { variant: 'info', children: <Text>Prices are updated once a month.</Text> },
  stories: {
    Information: {},
    Warning: {
      args: {
        variant: 'warning',
        heading: 'Notifications are off',
        children: <Text>You may miss new homes that match your search.</Text>,
        action: { label: 'Open device settings', onPress: action('onPress') },
      },
    },
  },
});

/**
 * The shared args fill in the hero, body, image and button, so a story that wants one gone has to
 * set it to undefined; leaving the key out would keep the shared value. HeroOnly clears both body
 * and cta. WithStartIconCta gives text and action again beside the icon, so its cta is complete by
 * itself. The compact stories add flex: 1 to take up the row's free width.
 */
export const emptyState = defineStories({
  title: 'Empty State',
  component: EmptyState,
  // In a row it takes the card's width and the height of its content.
  decorator: Row,
  args: {
    hero: 'Hero',
    body: 'Body',
    heroImage: 'homeIllustration',
    cta: { text: 'CTA', action: action('action') },
  },
  stories: {
    Basic: {},
    WithoutCTA: { args: { cta: undefined } },
    WithoutBody: { args: { body: undefined } },
    HeroOnly: { args: { body: undefined, cta: undefined } },
    WithHeroSlot: { args: { heroSlot: <View style={{ flex: 1, backgroundColor: 'lightblue' }} /> } },
    WithStartIconCta: { args: { cta: { text: 'Search', startIcon: 'search', action: action('action') } } },
    Compact: { args: { compact: true, cta: undefined, style: { flex: 1 } } },
    CompactInBorderedCard: {
      args: {
        compact: true,
        cta: undefined,
        style: { flex: 1, borderWidth: 1, borderColor: 'grey', borderRadius: 8, padding: 16, margin: 16 },
      },
    },
  },
});

/**
 * The shared args are empty on purpose of the stories: a shared title would also turn up in
 * ContentOnly, and shared content in TitleOnly. WithChildren passes an element in place of the
 * content string.
 */
export const info = defineStories({
  title: 'Info',
  component: Info,
  args: {},
  stories: {
    Default: {
      args: {
        title: 'Helpful tip',
        content: 'You can save your search to receive alerts when new properties are listed.',
      },
    },
    TitleOnly: { args: { title: 'Good to know' } },
    ContentOnly: {
      args: { content: 'Energy performance certificates are required for all properties on the market.' },
    },
    CustomIcon: {
      args: {
        iconName: 'alertInformation',
        title: 'Important information',
        content: 'This property is within a conservation area.',
      },
    },
    WithChildren: {
      args: {
        title: 'Additional details',
        children: <Text>This is custom content passed as children to the Info component.</Text>,
      },
    },
    LongContent: {
      args: {
        title: 'Council tax information',
        content:
          'Council tax bands are set by the Valuation Office Agency. The band for this property is based on the value of the property on 1 April 1991. You can challenge your council tax band if you believe it is wrong.',
      },
    },
  },
});
