import { pageRoute } from '../pages';
import { HttpError, json, obeyServiceSwitch, type Route } from '../server';
import { BROADBAND_PARTNER } from './broadband-partner';
import { COOKIE_POLICY } from './cookie-policy';
import type { Page } from './nodes';
import { PRIVACY_NOTICE } from './privacy-notice';
import { TERMS_OF_USE } from './terms-of-use';
import { webPage } from './web-page';

const CORPORATE_PAGES = [PRIVACY_NOTICE, TERMS_OF_USE];

/** The web site's addresses end in a slash, which keeps "/privacy/" apart from the app's "/privacy". */
const WEB_PAGES = {
  '/privacy/': PRIVACY_NOTICE,
  '/privacy/cookie-policy/': COOKIE_POLICY,
  '/terms/': TERMS_OF_USE,
};

const pageEntry = ({ slug, title, body }: Page) => ({
  sys: { type: 'Entry', id: `${slug}Page` },
  fields: {
    title,
    slug,
    body,
    seoInformation: { sys: { type: 'Link', linkType: 'Entry', id: `${slug}Seo` } },
  },
});

const seoEntry = ({ slug, title, description }: Page) => ({
  sys: { type: 'Entry', id: `${slug}Seo` },
  fields: { pageTitle: `${title} | Quarvo`, metaDescription: description, index: true, follow: true },
});

const entriesRoute: Route = {
  method: 'GET',
  path: /^\/api\/content\/spaces\/[^/]+\/environments\/[^/]+\/entries$/,
  async answer({ request, url: { searchParams }, sandbox }) {
    await obeyServiceSwitch(sandbox, 'content');
    if (!request.headers.authorization?.startsWith('Bearer ')) {
      throw new HttpError(401, 'An access token is needed.');
    }

    const ofType = searchParams.get('content_type') === 'corporatePage' ? CORPORATE_PAGES : [];
    const pages = ofType.filter(({ slug }) => slug === searchParams.get('fields.slug'));
    return json({
      total: pages.length,
      items: pages.map(pageEntry),
      includes: { Entry: pages.map(seoEntry) },
    });
  },
};

/** The content service that the legal screen reads, and the web pages that the app's links lead to. */
export const contentRoutes: Route[] = [
  entriesRoute,
  pageRoute('/partners/broadband/', () => ({
    ...webPage(BROADBAND_PARTNER),
    site: { name: 'Brightwire', colour: '#236184' },
  })),
  ...Object.entries(WEB_PAGES).map(([path, page]) => pageRoute(path, () => webPage(page))),
];
