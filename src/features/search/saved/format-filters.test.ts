import type { SearchParamsFilters } from '@/state/search-filters';

import { formatFilters } from './format-filters';

const SEARCH = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;
const CHOICES = { name: 'Mine', mobile: true, email: false, emailFrequency: 3 };

test.each<[Partial<SearchParamsFilters>, object]>([
  [
    {},
    { q: 'Oxford', radius: '0', polyenc: [''], tenure: [''], feature: [], includeRetirementHomes: 'true' },
  ],
  [{ priceFrequency: 'per_month' }, { priceFrequency: '' }],
  [
    { section: 'to-rent', furnishedState: 'Any' },
    { priceFrequency: 'per_month', furnishedState: '' },
  ],
  [
    { priceMin: '0', bedsMax: '0' },
    { priceMin: '', bedsMax: '0' },
  ],
  [
    { chainFree: true, includeSold: false },
    { chainFree: 'true', includeSold: '' },
  ],
  [
    { isRetirementHome: 'false' },
    { isRetirementHome: 'false', includeRetirementHomes: '', includeSharedOwnership: 'true' },
  ],
  [
    { isSharedOwnership: 'false' },
    { isSharedOwnership: 'false', includeSharedOwnership: '', includeSharedAccommodation: 'true' },
  ],
  [
    { section: 'to-rent', isSharedAccommodation: 'false' },
    { isSharedAccommodation: 'false', includeSharedAccommodation: '', includeRetirementHomes: 'true' },
  ],
  [{ polyenc: 'a%7Cb' }, { polyenc: ['a|b'] }],
  [{ polyenc: ['a%7Cb'] }, { polyenc: ['a%7Cb'] }],
])('%j is saved as %j', (filters, fields) => {
  expect(formatFilters({ ...SEARCH, ...filters }, CHOICES)).toMatchObject(fields);
});

test.each([
  [CHOICES, { description: 'Mine', channel: 'mobile', frequency: '' }],
  [
    { ...CHOICES, mobile: false, email: true },
    { channel: '', frequency: '3' },
  ],
  [{ ...CHOICES, email: true, emailFrequency: 0 }, { frequency: '0' }],
])('the choices %j are saved as %j', (choices, fields) => {
  expect(formatFilters(SEARCH, choices)).toMatchObject(fields);
});
