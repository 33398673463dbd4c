import { APPLICATION_ID } from './build';
import { DEMO_ORIGIN, DEMO_REQUEST_ORIGIN } from './demo-origin';

export const API_ORIGIN = process.env.EXPO_PUBLIC_API_ORIGIN || DEMO_REQUEST_ORIGIN;
/** The app talks to the demo server, which may be in reach where the internet is not. */
export const USES_DEMO_SERVER = API_ORIGIN === DEMO_REQUEST_ORIGIN;
export const IMAGE_CDN_URL = process.env.EXPO_PUBLIC_IMAGE_CDN_URL || `${API_ORIGIN}/images`;
export const GEOCODING_URL = process.env.EXPO_PUBLIC_GEOCODING_URL || `${API_ORIGIN}/geocode/json`;
export const CONTENTFUL_API_URL = process.env.EXPO_PUBLIC_CONTENTFUL_API_URL || `${API_ORIGIN}/api/content`;

export const STATIC_MAP_BASE_URL = process.env.EXPO_PUBLIC_STATIC_MAP_BASE_URL || API_ORIGIN;
export const STREET_VIEW_URL =
  process.env.EXPO_PUBLIC_STREET_VIEW_URL || 'https://www.google.com/maps/embed/v1/streetview';

/** For the browser's live map. `{kind}` becomes "light", "dark" or "satellite". */
export const MAP_TILE_URL =
  process.env.EXPO_PUBLIC_MAP_TILE_URL || `${API_ORIGIN}/tiles/{z}/{x}/{y}.svg?kind={kind}`;

/** Always absolute, because links built on it leave the app. */
const WEB_ORIGIN = process.env.EXPO_PUBLIC_WEB_ORIGIN || API_ORIGIN || DEMO_ORIGIN;

export const QUARVO_API_BASE_URL = WEB_ORIGIN;
export const QUARVO_WEBVIEW_BASE_URL = WEB_ORIGIN;
export const QUARVO_WEB_VIEW_URL = `${WEB_ORIGIN}/web-view`;
export const QUARVO_TERMS_OF_USE_URL = `${WEB_ORIGIN}/terms/`;
export const QUARVO_PRIVACY_POLICY_URL = `${WEB_ORIGIN}/privacy/`;
export const QUARVO_COOKIE_POLICY_URL = `${WEB_ORIGIN}/privacy/cookie-policy/`;
export const QUARVO_VALUATION_URL = `${WEB_ORIGIN}/valuation/`;
export const QUARVO_HELP_CENTRE_URL = process.env.EXPO_PUBLIC_HELP_CENTRE_URL || `${WEB_ORIGIN}/hc/en-gb`;

/** A home's agent-valuation page is these two with its UPRN between them. */
export const QUARVO_MY_HOME_URL = `${QUARVO_WEB_VIEW_URL}/myaccount/my-home/uprn/`;
export const QUARVO_AGENT_VALUATION_PATH = '/sell/find-agents/';

export const ANDROID_PLAY_STORE_URL = `market://details?id=${APPLICATION_ID}`;
export const ANDROID_PLAY_STORE_WEB_URL = `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`;
