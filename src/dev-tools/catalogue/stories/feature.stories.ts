/*
 * Declares previews of an alert button, a map and a search filter. Shared args give the component
 * its props and a story lists just what it changes, so an empty story shows the shared args as
 * they are.
 */
import { Map } from '@/features/common/map';
import { TriStateFilter } from '@/features/search/filters';
import { AlertButton } from '@/screens/prices/card/alert-button';

import { defineStories, STORY_CARD_HEIGHT } from '../define-stories';
import { action, AtStart } from './samples';

/**
 * AtStart keeps the button from being stretched across the card.
 */
export const alertButton = defineStories({
  title: 'Alert Button',
  component: AlertButton,
  isSmall: true,
  decorator: AtStart,
  args: { alertsEnabled: true, onPress: action('onPress') },
  stories: {
    Enabled: {},
    NotEnabled: { args: { alertsEnabled: false } },
    FilledVariant: { args: { buttonVariant: 'filled' } },
    OutlinedVariant: { args: { buttonVariant: 'outlined' } },
    UnfilledVariant: { args: { buttonVariant: 'unfilled' } },
    EnabledButDisabledAndWithSize: { args: { size: 'small', disable: true } },
  },
});

/**
 * Map is the imported component and hides JavaScript's built-in Map in this module. WithStyle
 * swaps the card-high style for a 250 by 250 box.
 */
export const map = defineStories({
  title: 'Map',
  component: Map,
  args: {
    type: 'dynamic',
    coordinates: { latitude: 51.5034, longitude: 0.1276 },
    style: { height: STORY_CARD_HEIGHT },
  },
  stories: {
    Basic: {},
    Static: { args: { type: 'static' } },
    WithStyle: { args: { style: { width: 250, height: 250 } } },
  },
});

export const triStateFilter = defineStories({
  title: 'Tri-State Filter',
  component: TriStateFilter,
  args: { label: 'Label', filter: 'isAuction' },
  stories: { Basic: {} },
});
