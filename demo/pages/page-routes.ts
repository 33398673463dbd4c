/*
 * Ties the addresses of the demo's web pages to the functions that describe them. pageRoute adds
 * the shared frame and the "pages" switch, so a function only returns its title and body. A named
 * group in a pattern is what the page reads from params, so both must use the same name.
 */
import { advertiserPage } from '../ads';
import type { Route } from '../server';
import { archivedListingPage } from './archived-listing-page';
import { captchaPage } from './captcha-page';
import { findAgentsPage } from './find-agents-page';
import { helpCentrePage, passwordArticle } from './help-centre-page';
import { pageRoute } from './page-frame';
import { partnerPage } from './partner-page';
import { signInPage } from './sign-in-page';
import { valuationPage } from './valuation-page';
import { tourPage, videoPage } from './viewing-pages';

/**
 * The partner pattern has no end mark, so /partners/lender/apply also arrives, with lender as the
 * partner.
 */
export const pageRoutes: Route[] = [
  pageRoute(/^\/hc\/en-gb\/?$/, helpCentrePage),
  pageRoute('/hc/en-gb/articles/manage-your-quarvo-password', passwordArticle),
  pageRoute(/^(\/web-view)?\/valuation\/$/, valuationPage),
  pageRoute(/^\/signin\/?$/, signInPage),
  pageRoute(/^\/web-view\/myaccount\/my-home\/uprn\/(?<uprn>\d*)\/sell\/find-agents\/?$/, findAgentsPage),
  pageRoute(/^\/property-history\/(?<uprn>\d+)\/(?<date>[\d-]+)\/$/, archivedListingPage),
  pageRoute('/app-recaptcha.html', captchaPage),
  pageRoute(/^\/tours\/(?<id>\d+)\/$/, tourPage),
  pageRoute(/^\/videos\/(?<id>\d+)\/$/, videoPage),
  pageRoute(/^\/advertisers\/(?<advertiser>[\w-]+)\/$/, advertiserPage),
  pageRoute(/^\/partners\/(?<partner>[^/]*)/, partnerPage),
];
