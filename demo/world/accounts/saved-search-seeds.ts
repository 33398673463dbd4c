/*
 * Builds the saved searches of the demo accounts from short tuples. build turns each tuple into a
 * full record, and the exported functions call it with a first id of their own, far enough apart
 * that the ids do not meet. Dates and records are made at each call.
 */
import type { SearchFields } from '@/graphql';

import { daysAgo } from '../clock';
import { getPlace } from '../places';
import type { Alert, SavedSearch } from './saved-search';

type Seed = [name: string, place: string, filters: Partial<SearchFields>, alerts: Alert[]];

/**
 * Leaving out the frequency means alerts at once. An explicit null does not trigger the default,
 * so push(305, null) stays off.
 */
const push = (number: number, frequency: number | null = 0): Alert => ({
  number,
  channel: 'MOBILE',
  frequency,
});
const email = (number: number, frequency: number): Alert => ({ number, channel: 'EMAIL', frequency });

const TO_RENT = { section: 'to-rent', priceFrequency: 'per_month' };

/**
 * Seeds must be listed newest first, the order an account keeps them in: the dates fall 3, 9, 15
 * days back.
 */
function build(firstId: number, seeds: Seed[]): SavedSearch[] {
  return seeds.map(([name, identifier, filters, alerts], index) => ({
    id: String(firstId + index),
    name,
    updatedAt: daysAgo(3 + index * 6),
    fields: { section: 'for-sale', identifier, q: getPlace(identifier).label, ...filters },
    alerts,
  }));
}

/**
 * In the rentals search, priceFrequency has to follow the spread, or per_month would win over
 * per_week.
 */
export const ownerSearches = () =>
  build(5101, [
    ['Family homes in Oxford', 'oxford', { bedsMin: '3', priceMax: '800000' }, [push(123)]],
    [
      'Oxford rentals',
      'oxford',
      { ...TO_RENT, priceFrequency: 'per_week', priceMax: '500' },
      [email(124, 1)],
    ],
    ['Weekends in Bath', 'bath', {}, [push(125), push(126)]],
  ]);

/**
 * Includes a search without a name and some without alerts. Twelve seeds take the ids 5301 to
 * 5312.
 */
export const collectorSearches = () =>
  build(5301, [
    ['Oxford with a garden', 'oxford', { feature: ['has_garden'] }, [email(301, 3), push(302)]],
    ['Bristol terraces', 'bristol', { propertySubType: ['terraced'] }, [push(303)]],
    ['Bath, one day', 'bath', {}, [email(304, 7), push(305, null)]],
    ['Cambridge flats', 'cambridge', { propertySubType: ['flats'] }, []],
    ['A studio of my own', 'oxford', { bedsMin: '0', bedsMax: '0' }, [email(306, 1)]],
    ['', 'manchester', { ...TO_RENT, bedsMin: '2' }, [push(307)]],
    ['Reduced in Oxford', 'oxford', { reducedPriceOnly: 'true' }, [push(308)]],
    ['Brighton under £500,000', 'brighton', { priceMax: '500000' }, [email(309, 0)]],
    [
      'York, three bedrooms or more, and no chain to wait for',
      'york',
      { bedsMin: '3', chainFree: 'true' },
      [],
    ],
    ['New builds near Oxford', 'oxford', { newHomes: 'only', radius: '5' }, [email(310, 7)]],
    ['Renting with the dog', 'bristol', { ...TO_RENT, petsAllowed: 'true' }, [push(311)]],
    ['Camden, if ever', 'london/camden-town', {}, [push(312)]],
  ]);

export const landlordSearches = () => build(5401, [['What others ask', 'oxford', TO_RENT, [email(401, 7)]]]);

export const homeownerSearches = () =>
  build(5501, [['Our next home', 'bath', { bedsMin: '3' }, [push(501)]]]);
