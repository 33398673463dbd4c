/** The web site's paths that the app can open. The first match wins, so the order matters. */
const SUPPORTED_QUARVO_WEB_PATH_REGEX = {
  LISTING_DETAILS: /\/(for-sale|to-rent|new-homes)\/details\/([0-9]+)/,
  LISTING_REPORT_REDIRECT: /^\/(for-sale|to-rent|new-homes)\/details\/report-content\/([0-9]+)\/?$/,
  MORTGAGE_CALCULATOR:
    /\/(for-sale|to-rent|new-homes)\/calculators\/mortgage-calculator(\/[^?]*)?(?:\?.*price=([0-9]+))?.*$/,
  CONTACT_AGENT_SCREEN: /^\/(for-sale|to-rent|new-homes)(?:\/details)?\/contact\/([0-9]*)$/,
  SEARCH_RESULTS: /^\/(to-rent|for-sale|new-homes)\/((?!details\/)[a-zA-Z-]+)(\/.*)?$/,
  HOUSE_PRICES_PROPERTY_DETAILS: /^\/property\/uprn\/([0-9]*)$/,
  MY_HOME_SELL_FIND_AGENTS: /\/myaccount\/my-home\/uprn\/([0-9]*)\/sell\/find-agents/,
  MY_HOME_SELL: /^\/myaccount\/my-home\/uprn\/([0-9]*)\/sell\/?(\?.*)?$/,
  MY_HOME_LOCAL_AREA:
    /^\/myaccount\/my-home\/uprn\/([0-9]*)\/local-area(?:\?.*selectedListingId=([0-9]+).*)?$/,
  MY_HOME_MORTGAGES_EQUITY: /^\/myaccount\/my-home\/uprn\/([0-9]*)\/mortgages-equity\/?(\?.*)?$/,
  HOUSE_PRICES: /^\/house-prices$/,
  HOUSE_PRICES_SEARCH_RESULTS: /^\/house-prices\/(.+)$/,
  TRACKED_PROPERTIES: /^\/favourites\/tracked-properties$/,
  REMORTGAGE_DATA: /^\/my-home\/remortgage-data-capture\/uprn\/([0-9]*)$/,
  MY_HOME_HUB: /^(\/my-home|\/myaccount\/my-home)$/,
  TO_RENT: /^\/to-rent\/?$/,
  FOR_SALE: /^\/for-sale\/?$/,
  SEARCH_HOME: /^(\/home\/?|)$/,
} as const;

export type LinkKey = keyof typeof SUPPORTED_QUARVO_WEB_PATH_REGEX;

type LinkMatch = {
  screen: LinkKey;
  /** The matched text, then the pattern's groups; a group that took no part is empty. */
  params: string[];
  /** Path and query as the search API takes them, encoded as one URI component. */
  fullPath: string;
};

const PATTERNS = Object.entries(SUPPORTED_QUARVO_WEB_PATH_REGEX) as [LinkKey, RegExp][];

/** Null when the app has no screen for the link. The host is not looked at. Throws on what is no URL. */
export function mapURLtoScreen(url: string): LinkMatch | null {
  const { pathname, search } = new URL(url);
  const path = pathname.replace(/\/$/, '');

  for (const [screen, pattern] of PATTERNS) {
    const match = pattern.exec(path);
    if (!match) continue;

    // The path alone picks the pattern, but some patterns take a group from the query.
    const readsQuery = pattern.source.includes('\\?');
    const groups = readsQuery ? (pattern.exec(path + search) ?? match) : match;
    return {
      screen,
      params: Array.from(groups, (group) => group ?? ''),
      fullPath: encodeURIComponent(search ? `${path}/${search}` : path),
    };
  }
  return null;
}
