import { writePdf } from '../../pictures';
import { HttpError, json, obeyServiceSwitch, type Route } from '../../server';
import { findListing, isAdvertised, LISTINGS } from '../../world/listings';
import { listingUris } from './addresses';
import { documentsOf } from './documents';
import { presentCard } from './present-card';

export const listingRoutes: Route[] = [
  {
    method: 'GET',
    path: '/api/agent-listings',
    async answer({ url: { searchParams }, origin, sandbox }) {
      await obeyServiceSwitch(sandbox, 'agent-listings');
      const original = findListing(Number(searchParams.get('listingId')));
      if (!original?.agent) throw new HttpError(404, 'No agent has this listing.');

      const all = LISTINGS.filter(
        (listing) =>
          listing.agent === original.agent && listing.section === original.section && isAdvertised(listing),
      );
      const listings = all
        .filter((listing) => listing !== original || searchParams.get('excludeOriginal') !== 'true')
        .slice(0, Number(searchParams.get('limit')) || undefined)
        .map((listing) => ({ ...presentCard(listing, origin), listingUris: listingUris(listing) }));
      return json({ total: all.length, transactionType: original.letting ? 'rent' : 'sale', listings });
    },
  },
  {
    method: 'GET',
    path: /^\/documents\/(?<id>\d+)\/(?<name>[\w-]+)\.pdf$/,
    async answer({ params: { id, name = '' } }) {
      const listing = findListing(Number(id));
      const page = listing && documentsOf(listing).get(name);
      if (!page) throw new HttpError(404, 'There is no such document.');
      return { status: 200, headers: { 'content-type': 'application/pdf' }, body: await writePdf(page) };
    },
  },
];
