/*
 * Builds the page for whichever partner site the app opens, and lists the path and query that came
 * with it. The name in the address chooses the title, site name and colour, and the rest is the
 * same for all.
 */
import type { Exchange } from '../server';
import { html } from './html';
import type { WebPage } from './page-frame';

const PARTNERS = new Map([
  ['broker', { name: 'Nusk', colour: '#0a5f41', title: 'Find your mortgage' }],
  ['zavov', { name: 'Zavov', colour: '#236184', title: 'Talk to a mortgage adviser' }],
  ['lender', { name: 'Partner lender', colour: '#1f4e9c', title: 'See what you could borrow' }],
  ['energy', { name: 'Partner energy supplier', colour: '#a23a1c', title: 'Compare energy tariffs' }],
  ['reviews', { name: 'Review site', colour: '#0a5f41', title: 'What customers say about Nusk' }],
  ['rate-statistics', { name: 'Mortgage rates', colour: '#322744', title: 'Average mortgage rates' }],
]);

/**
 * An unknown or empty partner name gets this, and so a page instead of an error.
 */
const ANY_PARTNER = { name: 'Partner', colour: '#322744', title: 'A partner’s page' };

/** Stands in for any partner's site, and shows what the app told it. */
export function partnerPage({ params, url }: Exchange): WebPage {
  // Without the title, what is left is the name and colour that the page frame takes as its site.
  const { title, ...site } = PARTNERS.get(params.partner ?? '') ?? ANY_PARTNER;
  // /partners/broker?price=300000 gives the rows Page, /partners/broker and price, 300000. A
  // repeated parameter keeps a row for each value.
  const received = [['Page', url.pathname], ...url.searchParams];

  return {
    site,
    title,
    body: html`
      <h1>${title}</h1>
      <p>This page stands in for a partner’s web site, where the journey would go on.</p>
      <section class="card tinted">
        <h2>What the app handed over</h2>
        <dl>
          ${received.map(
            ([name, value]) =>
              html`<dt>${name}</dt>
                <dd>${value}</dd>`,
          )}
        </dl>
      </section>
    `,
  };
}
