/*
 * Chooses the pictures of a listing from its facts. Photos follow a fixed tour of scenes cut to
 * the photo count, and floor plans follow the type and the number of bedrooms. Both yield picture
 * names that carry a seed based on the listing's id, so the same facts lead to the same pictures.
 */
import { FLOOR_NAMES, floorPlanName, photoName, type HouseStyle, type Scene } from '../../pictures';
import type { HomeType, ListingFacts, Picture } from './listing';

const STYLES: Record<HomeType, HouseStyle> = {
  detached: 'detached',
  semi_detached: 'semi',
  terraced: 'terrace',
  cottage: 'cottage',
  bungalow: 'bungalow',
  flat: 'flats',
  park_home: 'bungalow',
  land: 'cottage',
};

const CAPTIONS: Record<Scene, string> = {
  front: 'Front',
  'living-room': 'Living room',
  kitchen: 'Kitchen',
  bedroom: 'Bedroom',
  bathroom: 'Bathroom',
  garden: 'Garden',
  'dining-room': 'Dining room',
  land: 'The land',
};

/**
 * In the order of the tour. The bedroom stands here twice, so it comes up again before the tour
 * starts over.
 */
const ROOMS: Scene[] = ['living-room', 'kitchen', 'garden', 'bedroom', 'bathroom', 'dining-room', 'bedroom'];

export function styleOf({ type, isNewHome }: ListingFacts): HouseStyle {
  return isNewHome && type !== 'flat' ? 'new-build' : STYLES[type];
}

function scenesOf({ id, type, features, photoCount }: ListingFacts): Scene[] {
  if (type === 'land') return Array<Scene>(photoCount).fill('land');
  const rooms = ROOMS.filter((room) => room !== 'garden' || features.includes('garden'));
  // Two rounds give at most 15 scenes with a garden and 13 without; a higher photoCount gets no
  // more than that.
  const scenes: Scene[] = ['front', ...rooms, ...rooms];
  // Agents often lead with the best room of a flat, since one block looks much like another.
  if (type === 'flat' && id % 2 === 0) scenes.splice(0, 3, 'living-room', 'kitchen', 'front');
  return scenes.slice(0, photoCount);
}

export function photosOf(facts: ListingFacts): Picture[] {
  const style = styleOf(facts);
  // A scene keeps the plain id at its first showing and adds its position when it returns, or two
  // names would be equal. With a garden, the bedrooms at positions 4 and 7 get the seeds id and id
  // + 7.
  return scenesOf(facts).map((scene, position, scenes) => ({
    name: photoName({ scene, style, seed: facts.id + (scenes.indexOf(scene) === position ? 0 : position) }),
    caption: CAPTIONS[scene],
  }));
}

export function floorPlansOf({ id, type, bedrooms, floorPlanFormat }: ListingFacts): Picture[] {
  if (!floorPlanFormat) return [];
  const isOneStorey = ['flat', 'bungalow', 'park_home'].includes(type);
  const captions = isOneStorey ? ['Floor plan'] : FLOOR_NAMES.slice(0, bedrooms > 4 ? 3 : 2);
  return captions.map((caption, floor) => ({
    name: floorPlanName({ bedrooms, floor, seed: id, isOneStorey }),
    caption,
  }));
}
