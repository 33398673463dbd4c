import type { KeptSearchFilters } from '@/state/search-filters';

import { parseSavedSearchDescription } from './parse-saved-search-description';

const rent = { section: 'to-rent' } as const;

test.each<[string, Partial<KeptSearchFilters>]>([
  ['For sale', {}],
  [
    'For sale',
    { priceMin: '0', priceMax: '', propertySubType: [''], feature: [''], tenure: [''], added: '' },
  ],
  ['For sale', { isAuction: 'false', newHomes: 'exclude', feature: ['has_moat'], added: 'once' }],
  [
    'For sale • £250,000 - £500,000 • 2-3 beds • Detached, Semi-detached • Garden • Chain free',
    {
      priceMin: '250000',
      priceMax: '500000',
      bedsMin: '2',
      bedsMax: '3',
      propertySubType: ['semi_detached', 'detached'],
      feature: ['has_garden'],
      chainFree: true,
    },
  ],
  ['For sale • At least £300,000', { priceMin: '300000' }],
  ['To rent • Up to £1,500 pcm', { ...rent, priceMax: '1500', priceFrequency: 'per_month' }],
  ['To rent • £200 - £400 pw', { ...rent, priceMin: '200', priceMax: '400', priceFrequency: 'per_week' }],
  ['For sale • 2 beds', { bedsMin: '2' }],
  ['For sale • 1 bed', { bedsMax: '1' }],
  ['For sale • Studio', { bedsMin: '0', bedsMax: '' }],
  ['For sale • Studio-2 beds', { bedsMin: '0', bedsMax: '2' }],
  ['For sale • 1 bed', { bedsMin: '1', bedsMax: '1' }],
  ['For sale • 2 baths', { bathsMin: '', bathsMax: '2' }],
  ['For sale • Leasehold, Share of freehold', { tenure: ['', 'leasehold', 'share_of_freehold'] }],
  ['For sale • 500+ sq ft • Last 7 days', { sizeSqft: '500', added: '7_days' }],
  ['For sale • Pool, sea view', { keywords: 'pool, "sea view"' }],
  // A saved search names its buying schemes among the keywords alone.
  ['For sale • Pool • Deposit Unlock', { keywords: '"Deposit Unlock", pool' }],
  [
    'To rent • Pets allowed • Bills inclusive',
    { ...rent, furnishedState: 'Any', petsAllowed: true, billsIncluded: true, chainFree: true },
  ],
])('describes a search as "%s"', (description, filters) => {
  expect(parseSavedSearchDescription({ section: 'for-sale', ...filters })).toBe(description);
});
