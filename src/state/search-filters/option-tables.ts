import type { FilterOption } from './types';

// The first row of every table is "no choice" and the default. Installed apps keep the tables they
// stored, so a change here also needs a step in the search slice's migrations.

const table = (...rows: [value: string, label: string][]): FilterOption[] =>
  rows.map(([value, label]) => ({ label, value }));

/** In miles. */
export const RADIUS = table(
  ['0', 'This area only'],
  ['0.25', 'Within ¼ mile'],
  ['0.5', 'Within ½ mile'],
  ['1', 'Within 1 mile'],
  ['3', 'Within 3 miles'],
  ['5', 'Within 5 miles'],
  ['10', 'Within 10 miles'],
  ['15', 'Within 15 miles'],
  ['20', 'Within 20 miles'],
  ['30', 'Within 30 miles'],
  ['40', 'Within 40 miles'],
);

/** Travel time in seconds. */
export const DURATION = table(
  ['', 'Select duration'],
  ['900', '15 minutes'],
  ['1800', '30 minutes'],
  ['2700', '45 minutes'],
  ['3600', '1 hour'],
  ['4500', '1.25 hours'],
  ['5400', '1.5 hours'],
  ['7200', '2 hours'],
);

export const TRANSPORT_TYPE = table(
  ['', 'Select transport type'],
  ['driving', 'Driving'],
  ['walking', 'Walking'],
  ['walking_train', 'Train'],
  ['public_transport', 'Public transport'],
  ['cycling', 'Cycling'],
);

export const PROPERTY_SUB_TYPES = table(
  ['', 'All'],
  ['detached', 'Detached'],
  ['semi_detached', 'Semi-detached'],
  ['terraced', 'Terraced'],
  ['flats', 'Flats'],
  ['farms_land', 'Farms/land'],
  ['bungalow', 'Bungalows'],
  ['park_home', 'Park homes'],
);

export const PROPERTY_ADDED = table(
  ['', 'Anytime'],
  ['24_hours', 'Last 24 hours'],
  ['3_days', 'Last 3 days'],
  ['7_days', 'Last 7 days'],
  ['14_days', 'Last 14 days'],
  ['30_days', 'Last 30 days'],
);

export const PROPERTY_AVAILABLE_FROM = table(
  ['', 'Show all'],
  ['now', 'Immediately'],
  ['1months', 'Within 1 month'],
  ['3months', 'Within 3 months'],
  ['6months', 'Within 6 months'],
  ['12months', 'Within 1 year'],
);

/** The least floor area. */
export const SIZE_SQ_FT = table(
  ['', 'Any size'],
  ['250', '250+'],
  ['500', '500+'],
  ['750', '750+'],
  ['1000', '1000+'],
  ['1500', '1500+'],
  ['2000', '2000+'],
  ['2500', '2500+'],
  ['3000', '3000+'],
);

export const FURNISHED_STATE_VALUES = table(
  ['Any', 'Any'],
  ['furnished', 'Furnished'],
  ['part_furnished', 'Part-furnished'],
  ['unfurnished', 'Unfurnished'],
);

/** For house prices, in months. */
export const LAST_SOLD_WITHIN = table(
  ['', 'Anytime'],
  ['3', '3 months'],
  ['6', '6 months'],
  ['12', '12 months'],
  ['36', '3 years'],
  ['120', '10 years'],
);

/** For house prices. */
export const PROPERTY_TYPES = table(
  ['', 'All'],
  ['D', 'Detached'],
  ['S', 'Semi-detached'],
  ['T', 'Terraced'],
  ['F', 'Flats'],
);
