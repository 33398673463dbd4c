/*
 * Lists the newsfeed and local-area screens, each entered as the owner. The two card entries share
 * one path and differ in the listing id alone, one of them expired.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import { LISTING_IDS } from '../../world/listings';
import type { Chapter } from './chapter';

/**
 * The plus in initialTab=Local+Area is a space in query encoding, so the tab asked for is "Local
 * Area". Just the first entry needs an experiment.
 */
export const localAreaChapter: Chapter = {
  title: 'Newsfeed and local area',
  screens: [
    { name: 'Newsfeed', address: '/my-home', account: 'owner', flags: [AmplitudeFlag.MY_HOME_NEWSFEED] },
    { name: 'Local Area tab', address: '/my-home?initialTab=Local+Area', account: 'owner' },
    { name: 'Local market report', address: '/local-market-insights', account: 'owner' },
    { name: 'Local activity map', address: '/my-home-local-activity-map', account: 'owner' },
    {
      name: 'A listing nearby',
      address: `/my-home-listing-card?listingId=${LISTING_IDS.withEverything}`,
      account: 'owner',
    },
    {
      name: 'An expired listing nearby',
      address: `/my-home-listing-card?listingId=${LISTING_IDS.expired}`,
      account: 'owner',
    },
  ],
  hints: [
    'The owner’s feed has all seven kinds of card. It gives way to Sell when NewsfeedInsights is made to fail.',
    'Add 5 Meadow Close, AB1 2CD: so few homes are like it that its feed has to widen the search twice.',
    'On the owner’s activity map, the pin with a 2 holds two new homes on one plot.',
  ],
};
