/*
 * Gathers the chapters into one ordered list, then flattens their screens into a second list in
 * which each screen carries its chapter's title, so a consumer can still group by area. In the
 * flat list a missing account becomes null, and the array of flags becomes an object from flag to
 * switch value, {} when none is named.
 */
import { FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';

import { accountChapter } from './account';
import { leadsChapter } from './leads';
import { listingChapter } from './listing';
import { localAreaChapter } from './local-area';
import { mortgagesChapter } from './mortgages';
import { myHomeChapter } from './my-home';
import { pricesChapter } from './prices';
import { privacyChapter } from './privacy';
import { savedChapter } from './saved';
import { searchChapter } from './search';
import { signInChapter } from './sign-in';
import { systemChapter } from './system';
import { valuationChapter } from './valuation';
import { webChapter } from './web';

/**
 * This order carries over to both lists. A chapter without screens is dropped together with its
 * hints.
 */
export const CHAPTERS = [
  searchChapter,
  listingChapter,
  leadsChapter,
  signInChapter,
  savedChapter,
  accountChapter,
  privacyChapter,
  webChapter,
  myHomeChapter,
  localAreaChapter,
  mortgagesChapter,
  valuationChapter,
  pricesChapter,
  systemChapter,
].filter(({ screens }) => screens.length > 0);

/** Every screen of the app, with the account and the flags' variants that it needs. */
export const SCREENS = CHAPTERS.flatMap(({ title, screens }) =>
  screens.map(({ account, flags = [], ...screen }) => ({
    ...screen,
    chapter: title,
    account: account ?? null,
    flags: Object.fromEntries(flags.map((flag) => [flag, FLAG_SWITCH_VALUES[flag]])),
  })),
);
