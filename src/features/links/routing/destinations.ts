/*
 * Turns a recognised link into a description of where it leads: the root stack to show and, where
 * there is one, the event to report and the home to select. The entries of `DESTINATIONS` read the
 * link's `groups` by position, so the order of the groups and the destructuring here must change
 * together. Nothing in these functions navigates or tracks; they just return data for the caller
 * to act on.
 */
import { SEARCH_TYPE, type SearchType } from '@/config';
import type { OpenEvent } from '@/features/links/events';
import { getPlaceLabel } from '@/features/search/path';
import { inTabs, SCREEN, TAB_NAME, type LinkKey, type RootRoute } from '@/navigation';
import { tryDecodeURIComponent } from '@/utils/url';

type Link = { url: string; groups: string[] };

type Destination = {
  /** The root stack, bottom first. */
  routes: RootRoute[];
  /** Without a type or a source of its own, the event takes that of the link. */
  openEvent?: Pick<OpenEvent, 'activity' | 'section'> & Partial<OpenEvent>;
  /** The home that My Home shows from now on. */
  myHomeUprn?: string;
};

export const HOME_TABS = inTabs(SCREEN.SEARCH_HOME);

const MY_HOME_HUB_EVENT = { activity: 'my_home_hub', section: 'my_home' };

/**
 * Just the exact text `true` counts: `view_report=1` and a missing parameter both leave it off.
 */
const isSwitchedOn = (url: string, parameter: string) => new URL(url).searchParams.get(parameter) === 'true';

/** The address of an account page's form for the app's web view. */
function injectWebViewString(url: string): string {
  // An address that already has the prefix is kept, or it would get a second one. Otherwise
  // `/myaccount/my-home` becomes `/web-view/myaccount/my-home`, and the query stays as it was.
  return url.includes('web-view/myaccount') ? url : url.replace('myaccount', 'web-view/myaccount');
}

/**
 * `satisfies` checks the shape but keeps the exact type, in which `openEvent` is present.
 * CONTACT_AGENT_SCREEN relies on that when it spreads the event: with a plain `Destination` as the
 * return type, `section` could be missing.
 */
function listing({ groups: [section = '', listingId = ''] }: Link) {
  return {
    routes: [HOME_TABS, { name: SCREEN.LISTING_DETAILS, params: { listingId } }],
    openEvent: { activity: 'listing_details', section },
  } satisfies Destination;
}

function filters(section: SearchType): Destination {
  // The screen gets the section with its hyphen, the event with an underscore: `for-sale` is
  // reported as `for_sale`.
  return {
    routes: [inTabs(SCREEN.SEARCH_FILTERS, { geoSuggestion: {}, section })],
    openEvent: { activity: 'search_filters', section: section.replace('-', '_') },
  };
}

function pricesHome({ isDeepLink }: { isDeepLink: boolean }): Destination {
  return {
    routes: [inTabs(SCREEN.HOUSE_PRICES_HOME, { searchValue: '', remainOnHome: true, isDeepLink })],
    openEvent: { activity: 'house_prices_search_home', section: 'house-prices', type: 'iterable' },
  };
}

function localAreaScreen({ url, groups: [, listingId] }: Link): RootRoute {
  // The listing id is tested first, so a link with both an id and `view_report=true` opens the
  // listing card.
  if (listingId) return { name: SCREEN.MY_HOME_LISTING_CARD, params: { listingId, isDeepLink: true } };
  if (!isSwitchedOn(url, 'view_report')) return { name: SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP };
  return {
    name: SCREEN.LOCAL_MARKET_STATS,
    params: { insights: { isFromDeepLink: true }, property: { isFromDeepLink: true } },
  };
}

/** A search has to be sent first, and the remortgage question opens above whatever is shown. */
type PlainKey = Exclude<LinkKey, 'SEARCH_RESULTS' | 'REMORTGAGE_DATA'>;

/**
 * The `Record` makes the compiler ask for a destination as soon as `LinkKey` gains a key that
 * `PlainKey` does not exclude.
 */
export const DESTINATIONS: Record<PlainKey, (link: Link) => Destination> = {
  SEARCH_HOME: () => ({ routes: [HOME_TABS], openEvent: { activity: 'search_home', section: 'search' } }),
  FOR_SALE: () => filters(SEARCH_TYPE.FOR_SALE),
  TO_RENT: () => filters(SEARCH_TYPE.TO_RENT),

  LISTING_DETAILS: listing,
  LISTING_REPORT_REDIRECT: listing,
  CONTACT_AGENT_SCREEN(link) {
    const { routes, openEvent } = listing(link);
    return { routes, openEvent: { ...openEvent, activity: 'listing_contact', type: 'organic' } };
  },
  // The price comes as text, so `35` is turned into a number. An absent or empty one gives no
  // params at all, where `Number('')` would have passed a price of 0.
  MORTGAGE_CALCULATOR: ({ groups: [, , price] }) => ({
    routes: [
      HOME_TABS,
      { name: SCREEN.MORTGAGE_CALCULATOR, params: price ? { price: Number(price) } : undefined },
    ],
  }),

  HOUSE_PRICES: () => pricesHome({ isDeepLink: false }),
  TRACKED_PROPERTIES: () => pricesHome({ isDeepLink: true }),
  // Any non-empty fragment sets `autoLoadAreaSearch`, whatever it says: `/property/uprn/100#a`
  // does, `/property/uprn/100` does not.
  HOUSE_PRICES_PROPERTY_DETAILS: ({ url, groups: [uprn = ''] }) => ({
    routes: [
      inTabs(SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH, {
        selectedProperty: { uprn },
        geoSuggestion: {},
        isDeepLink: true,
        autoLoadAreaSearch: new URL(url).hash !== '',
      }),
    ],
    openEvent: { activity: 'property_details', section: 'house-prices', type: 'iterable' },
  }),
  HOUSE_PRICES_SEARCH_RESULTS({ groups: [place = ''] }) {
    // Decoded before the label is made from it, so `london/king%27s-cross` is labelled "King's
    // Cross".
    const geoIdentifier = tryDecodeURIComponent(place);
    const geoSuggestion = { geoIdentifier, geoLabel: getPlaceLabel(geoIdentifier) };
    return {
      routes: [inTabs(SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH, { geoSuggestion })],
      openEvent: { activity: 'house_prices_search_results', section: 'house-prices' },
    };
  },

  // With `isDeepLink`, My Home asks for sign-in first: for `/myaccount/my-home`, but not for `/my-home`.
  MY_HOME_HUB: ({ groups: [path] }) => ({
    routes: [inTabs(SCREEN.MY_HOME, { isDeepLink: path !== '/my-home' })],
    openEvent: MY_HOME_HUB_EVENT,
  }),
  MY_HOME_SELL({ url, groups: [uprn] }) {
    // Buyer demand needs a home to report on, so without a `uprn` the link falls through to My
    // Home, even with the parameter on.
    if (uprn && isSwitchedOn(url, 'buyerDemandReport')) {
      return {
        routes: [inTabs(SCREEN.MY_HOME), { name: SCREEN.BUYER_DEMAND, params: { uprn } }],
        openEvent: { activity: 'buyer_demand', section: 'my_home' },
        myHomeUprn: uprn,
      };
    }
    return {
      routes: [inTabs(SCREEN.MY_HOME, { isDeepLink: true })],
      openEvent: { ...MY_HOME_HUB_EVENT, type: 'iterable' },
      myHomeUprn: uprn,
    };
  },
  MY_HOME_MORTGAGES_EQUITY: ({ groups: [uprn] }) => ({
    routes: [inTabs(SCREEN.MY_HOME, { isDeepLink: true, initialTab: TAB_NAME.Mortgage_Equity })],
    openEvent: { activity: 'mortgages_equity', section: 'my_home' },
    myHomeUprn: uprn,
  }),
  MY_HOME_LOCAL_AREA(link) {
    const [uprn, listingId] = link.groups;
    // The event has a `source` of its own, null, when the link names a listing. Spreading an
    // absent or empty id adds no key, which leaves the source to be taken from the link.
    return {
      routes: [inTabs(SCREEN.MY_HOME), localAreaScreen(link)],
      openEvent: { ...MY_HOME_HUB_EVENT, type: 'iterable', ...(listingId && { source: null }) },
      myHomeUprn: uprn,
    };
  },
  MY_HOME_SELL_FIND_AGENTS: ({ url }) => ({
    routes: [
      inTabs(SCREEN.MY_HOME),
      {
        name: SCREEN.WEB_VIEW,
        params: {
          title: 'Compare matched agents',
          url: injectWebViewString(url),
          screenName: SCREEN.MY_HOME,
          withCredentials: true,
        },
      },
    ],
  }),
};
