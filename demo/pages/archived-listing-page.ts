/*
 * Builds the page of one past advert, found by the home's uprn and the day of the listing. A home
 * or day that is not found gives a page that says so, and not an error.
 */
import { formatPrice } from '@/utils/format';
import { DATE_FORMAT, formatDate } from '@/utils/format-date';

import { pictureUrl } from '../api/listings';
import type { Exchange } from '../server';
import { isoDate } from '../world/clock';
import { findHome, fullAddressOf } from '../world/sold-homes';
import { html } from './html';
import type { WebPage } from './page-frame';

/** An advert of the past, as a property's timeline links to it. */
export function archivedListingPage({ params: { uprn = '', date } }: Exchange): WebPage {
  const home = findHome(uprn);
  // The address holds the day as text, so each listing's date is turned into text for the
  // comparison. Of two adverts on one day, the first is shown.
  const advert = home?.pastListings.find((listing) => isoDate(listing.date) === date);
  if (!home || !advert) {
    return { title: 'Listing history', body: html`<h1>This listing is no longer in our archive</h1>` };
  }

  const photos = advert.photos.map(
    (name) =>
      html`<p><img src="${pictureUrl('', name)}" alt="" style="width: 100%; border-radius: 8px" /></p>`,
  );
  return {
    title: 'Listing history',
    body: html`
      <h1>${fullAddressOf(home)}</h1>
      <p class="card tinted">
        Listed for ${formatPrice(advert.price)} in ${formatDate(advert.date, DATE_FORMAT.LONG_MONTH_YEAR)}.
      </p>
      ${photos}
    `,
  };
}
