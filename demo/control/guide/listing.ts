/*
 * Shows how a listing page looks with different data, along with the screens that go with it. The
 * first five entries put an id into the same path, so the record alone makes the difference; the
 * others use sample() names. The ids come from the shared listings table, which keeps these
 * addresses in step with it.
 */
import { LISTING_IDS } from '../../world/listings';
import { sample, type Chapter } from './chapter';

/**
 * The id becomes the listingId parameter: 42 gives /listing-details?listingId=42.
 */
const listing = (id: number) => `/listing-details?listingId=${id}`;

/**
 * Only the hidden-reason entry needs an account; it runs as the collector, who has hidden
 * listings. The second hint is a template, so the id it prints follows LISTING_IDS.
 */
export const listingChapter: Chapter = {
  title: 'A listing',
  screens: [
    { name: 'With everything', address: listing(LISTING_IDS.withEverything) },
    { name: 'To rent', address: listing(LISTING_IDS.rentalAvailableSoon) },
    { name: 'A new home with savings', address: listing(LISTING_IDS.newHomeWithSchemes) },
    { name: 'With next to nothing', address: listing(LISTING_IDS.bare) },
    { name: 'Expired', address: listing(LISTING_IDS.expired) },
    { name: 'Gallery', address: sample('gallery') },
    { name: 'Image viewer', address: sample('image-viewer') },
    { name: 'Map', address: sample('property-map') },
    { name: 'About sizes', address: sample('size-info') },
    { name: 'EV chargers', address: sample('chargers') },
    { name: 'Nearby', address: sample('nearby') },
    { name: 'Utilities, rights & restrictions', address: sample('utilities') },
    { name: 'Downloads', address: sample('downloads') },
    { name: 'Floor plans as PDF files', address: sample('floor-plan-files') },
    { name: 'Report a listing', address: sample('report-listing') },
    {
      name: 'Why a listing was hidden',
      address: sample('hidden-listing-reason-action-sheet'),
      account: 'collector',
    },
    { name: 'About a buying scheme', address: sample('buying-scheme') },
  ],
  hints: [
    'Homes in Camden and Islington also have Underground, Overground and DLR stations under “Nearby”.',
    `“Report this listing” shows with the experiment REPORT_LISTING_SCREEN. Reports about listing ${LISTING_IDS.withoutPhotos} are refused; all others appear in the event list.`,
  ],
};
