/*
 * Makes up a building for a place and section, keeping whatever the caller has fixed. The type is
 * settled first because newness, bedrooms, size and tenure depend on it, and the finished outline
 * then goes to chooseFeatures.
 */
import type { Random } from '../../random';
import type { Place } from '../places';
import { chooseFeatures } from './features';
import type { Home, HomeType, Section, Tenure } from './listing';

// prettier-ignore
const TYPE_MIX: Record<Place['kind'], [HomeType, number][]> = {
  town: [['terraced', 32], ['semi_detached', 24], ['flat', 22], ['detached', 14], ['bungalow', 4], ['cottage', 4]],
  district: [['flat', 58], ['terraced', 32], ['semi_detached', 8], ['detached', 2]],
  village: [['cottage', 32], ['detached', 26], ['semi_detached', 18], ['bungalow', 12], ['terraced', 8], ['flat', 4]],
};

/**
 * Repeated entries are weights: three of the seven for a detached house are 4.
 */
const BEDROOMS: Record<HomeType, number[]> = {
  detached: [3, 4, 4, 4, 5, 5, 6],
  semi_detached: [2, 3, 3, 3, 4, 4, 5],
  terraced: [2, 2, 2, 3, 3, 3, 4],
  cottage: [1, 2, 2, 3, 3, 4],
  bungalow: [2, 2, 3, 3, 4],
  flat: [1, 1, 1, 2, 2, 2, 2, 3],
  park_home: [2],
  land: [0],
};

const SPACIOUSNESS: Partial<Record<HomeType, number>> = { detached: 1.3, semi_detached: 1.05, flat: 0.88 };

function chooseTenure(random: Random, type: HomeType): Tenure {
  if (type !== 'flat') return 'freehold';
  return random.chance(0.25) ? 'share_of_freehold' : 'leasehold';
}

/** What is `fixed` stays as it is, and the rest is made to suit it. */
export function generateHome(random: Random, place: Place, section: Section, fixed: Partial<Home>): Home {
  // Rentals lean towards flats: in a town the share rises from 22% to 0.3 + 0.7 × 0.22, about 45%.
  const likelyFlat = section === 'to-rent' && random.chance(0.3);
  const type = fixed.type ?? (likelyFlat ? 'flat' : random.weighted(TYPE_MIX[place.kind]));
  const canBeNew = section === 'for-sale' && place.kind !== 'village' && type !== 'cottage';
  const isNewHome = fixed.isNewHome ?? (canBeNew && random.chance(0.12));
  const bedrooms = fixed.bedrooms ?? random.pick(BEDROOMS[type]);
  // Three bedrooms give 1.0 to 1.9 before rounding, so one or two bathrooms; a studio is lifted to
  // one.
  const bathrooms = fixed.bathrooms ?? Math.max(1, Math.round(bedrooms / 2 + random.between(-0.5, 0.4)));
  // A semi with three bedrooms starts from (290 + 705) × 1.05, about 1,045 sq ft, before the
  // random spread.
  const size = (290 + bedrooms * 235) * (SPACIOUSNESS[type] ?? 1) * random.between(0.9, 1.14);

  return {
    type,
    isNewHome,
    bedrooms,
    bathrooms,
    livingRooms:
      type === 'flat' ? Math.min(bedrooms, 1) : random.int(1, Math.min(3, Math.ceil(bedrooms / 2))),
    sizeSqft: Math.round(size),
    isSizeApproximate: random.chance(0.15),
    tenure: chooseTenure(random, type),
    epcRating: random.pick(isNewHome ? ['A', 'B', 'B'] : ['B', 'C', 'C', 'C', 'D', 'D', 'E']),
    councilTaxBand: isNewHome ? null : 'ABCDEFGH'.charAt(Math.min(7, bedrooms + random.int(0, 1))),
    features: chooseFeatures(random, { type, isNewHome, bathrooms }),
    ...fixed,
  };
}
