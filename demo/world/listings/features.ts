/*
 * Holds the catalogue of features and draws the ones a home has. The indoor and outdoor tables are
 * kept apart for the sections of the description and merged for the draw, which walks the merged
 * table from top to bottom. A feature can depend on one chosen earlier, so the order of the
 * entries is part of the logic, and it also carries through to the bullets and sentences.
 */
import type { Random } from '../../random';
import type { Home } from './listing';

interface FeatureFacts {
  /** As a bullet of the listing, and as buyers ask for it. */
  name: string;
  /** How often houses and flats have it. */
  odds: [house: number, flat: number];
  /**
   * Goes into the HTML description as it stands, joined to others by a space or set as a list
   * item, so it needs its own full stop and any escaping.
   */
  sentence: string;
}

/**
 * The house odds come first and the flat odds second; anything that is not a flat, bungalows and
 * cottages included, uses the first.
 */
const feature = (name: string, house: number, flat: number, sentence: string): FeatureFacts => ({
  name,
  odds: [house, flat],
  sentence,
});

// prettier-ignore
export const INDOOR_FEATURES = {
  period: feature('Period property', 0.4, 0.3, 'Cornices, picture rails and panelled doors have all been kept.'),
  modern: feature('Modern interior', 0.3, 0.5, 'The finish is crisp and contemporary throughout.'),
  needsWork: feature('Needs modernisation', 0.1, 0.06, 'It would now benefit from updating, and is priced to allow for that.'),
  openPlan: feature('Open plan living', 0.35, 0.55, 'Cooking, dining and sitting share one sociable space.'),
  kitchenIsland: feature('Kitchen island', 0.3, 0.1, 'The kitchen is arranged around an island with room for stools.'),
  utilityRoom: feature('Utility room', 0.4, 0.05, 'A separate utility room keeps the laundry out of sight.'),
  fireplace: feature('Fireplace', 0.35, 0.12, 'A working fireplace is the heart of the sitting room.'),
  woodBurner: feature('Wood burner', 0.18, 0, 'A wood burner takes the chill off winter evenings.'),
  woodFloors: feature('Wood floors', 0.35, 0.4, 'Oak boards run through the main rooms.'),
  highCeilings: feature('High ceilings', 0.25, 0.3, 'High ceilings give a real sense of space.'),
  bayWindow: feature('Bay window', 0.25, 0.1, 'A deep bay window catches the morning sun.'),
  underfloorHeating: feature('Underfloor heating', 0.15, 0.2, 'There is underfloor heating in the kitchen and bathroom.'),
  homeOffice: feature('Home office', 0.3, 0.12, 'A quiet study makes working from home easy.'),
  enSuite: feature('En-suite', 0.7, 0.8, 'The main bedroom has a shower room of its own.'),
  bath: feature('Freestanding bath', 0.25, 0.12, 'The bathroom has a freestanding bath as well as a shower.'),
  wardrobe: feature('Walk-in wardrobe', 0.12, 0.06, 'A walk-in wardrobe takes care of storage.'),
  loft: feature('Loft conversion', 0.16, 0, 'The loft has been converted and looks out over the rooftops.'),
  basement: feature('Basement', 0.1, 0, 'A dry basement offers further possibilities.'),
  conservatory: feature('Conservatory', 0.15, 0, 'The conservatory is in use for most of the year.'),
  lift: feature('Lift', 0, 0.4, 'A lift serves every floor.'),
};

// prettier-ignore
export const OUTDOOR_FEATURES = {
  garden: feature('Garden', 0.88, 0.2, 'The garden is laid mainly to lawn, with well-stocked borders.'),
  southFacing: feature('South facing garden', 0.35, 0.3, 'It faces south and holds the sun until evening.'),
  patio: feature('Patio', 0.5, 0.3, 'A stone patio is just the place for supper outside.'),
  gardenRoom: feature('Garden room', 0.14, 0, 'An insulated garden room stands at the far end.'),
  balcony: feature('Balcony', 0.06, 0.55, 'A private balcony has space for a table and chairs.'),
  parking: feature('Off-street parking', 0.55, 0.35, 'There is off-street parking.'),
  garage: feature('Garage', 0.4, 0.1, 'The garage has light and power.'),
  evCharger: feature('EV charger', 0.3, 0.25, 'A charger for an electric car is already fitted.'),
  solarPanels: feature('Solar panels', 0.12, 0, 'Solar panels keep the bills down.'),
  bikeStore: feature('Bike storage', 0.15, 0.45, 'Bicycles have a secure store.'),
};

/**
 * Spreading keeps the order of the keys, indoor before outdoor, and chooseFeatures relies on it.
 */
export const FEATURES = { ...INDOOR_FEATURES, ...OUTDOOR_FEATURES };
export type Feature = keyof typeof FEATURES;

/**
 * Maps a feature to the one it requires, which must stand earlier in the tables or the dependent
 * one can never be chosen. The odds therefore multiply: a patio at 0.5 needs a garden at 0.88, so
 * about 44% of houses get one.
 */
const NEEDS: Partial<Record<Feature, Feature>> = {
  southFacing: 'garden',
  patio: 'garden',
  gardenRoom: 'garden',
  garage: 'parking',
  evCharger: 'parking',
};
const NEVER_IN_NEW_HOMES: Feature[] = ['period', 'needsWork', 'fireplace', 'loft', 'basement'];

export function chooseFeatures(
  random: Random,
  home: Pick<Home, 'type' | 'isNewHome' | 'bathrooms'>,
): Feature[] {
  if (home.type === 'land') return [];

  const chosen: Feature[] = [];
  function fits(candidate: Feature) {
    const needed = NEEDS[candidate];
    // Returns at once, so a feature listed in NEEDS skips the tests below, including the one for
    // new homes.
    if (needed) return chosen.includes(needed);
    // With a single bathroom, an en-suite would leave none for the rest of the home.
    if (candidate === 'enSuite') return home.bathrooms > 1;
    // One direction is enough, because modern stands before needsWork in the table and is already
    // settled.
    if (candidate === 'needsWork' && chosen.includes('modern')) return false;
    return !(home.isNewHome && NEVER_IN_NEW_HOMES.includes(candidate));
  }

  for (const candidate of Object.keys(FEATURES) as Feature[]) {
    const [house, flat] = FEATURES[candidate].odds;
    // The chance is drawn before fits() is asked, so a candidate is rolled for even when it cannot
    // be added. Swapping the two would make later draws depend on earlier choices.
    if (random.chance(home.type === 'flat' ? flat : house) && fits(candidate)) chosen.push(candidate);
  }
  return chosen;
}
