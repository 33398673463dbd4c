/*
 * Lists the house-price screens: the tracked list, places, single homes and the filters. Places
 * are told apart by their path and homes by their UPRN, which two helpers turn into either the map
 * view or the details page.
 */
import { UPRNS } from '../../world/sold-homes';
import { sample, type Chapter } from './chapter';

/**
 * The UPRN is a path segment here: '300' gives /property/uprn/300, and an entry can append #nearby
 * to show the neighbours.
 */
const onMap = (uprn: string) => `/property/uprn/${uprn}`;
/**
 * The UPRN is a query parameter here: '300' gives /property-details?uprn=300.
 */
const page = (uprn: string) => `/property-details?uprn=${uprn}`;

/**
 * The flat in the tower is named by the literal '300' and not through UPRNS, so it does not follow
 * a change to that table.
 */
export const pricesChapter: Chapter = {
  title: 'Prices',
  screens: [
    { name: 'Nothing tracked', address: '/house-prices' },
    { name: '28 tracked homes', address: '/house-prices', account: 'mover' },
    { name: 'Sold prices in Oxford', address: '/house-prices/oxford' },
    { name: 'A place without sales', address: '/house-prices/london/camden-town' },
    { name: 'A place whose search fails', address: '/house-prices/tyneham' },
    { name: 'One home on the map', address: onMap(UPRNS.withEverything) },
    { name: 'One home among its neighbours', address: `${onMap(UPRNS.withEverything)}#nearby` },
    { name: 'A home that is for sale', address: onMap(UPRNS.listedForSale) },
    { name: 'A flat in the tower of 120', address: `${onMap('300')}#nearby` },
    { name: 'A home that cannot be loaded', address: onMap(UPRNS.failing) },
    { name: 'The page of one’s own home', address: page(UPRNS.familySemi), account: 'owner' },
    { name: 'A page without estimates or history', address: page(UPRNS.withoutEstimateOrHistory) },
    { name: 'Filters', address: sample('house-prices-filters') },
  ],
  hints: [
    'Nothing in the app leads to the filters: open them from here.',
    'Search for Oxford, for 18 Divinity Road or for OX4. Camden Town has no sales; “err” fails and “slow” is slow.',
    'The tower stands at 110 Hollow Way: its pin has a number, and its list holds 120 flats.',
    'In Helen Road, number 14 was sold without a price and number 16 without a date. 32 Ferry Road has no place on the map.',
  ],
};
