import type { RenderOptions } from './render-screen';

/** Every tab of My Home asks for its own part of the one record. */
const OPERATIONS = [
  'property',
  'myHomeProperty',
  'myHomeHistory',
  'personalisedEstimate',
  'buyerDemandData',
  'myHomeRecentlySoldListings',
  'myHomeLocalMapMarkers',
];

/** Somebody signed in whose only home this is, and a server that knows it. For `renderScreen`. */
export function ownerOf(property: object): Required<Pick<RenderOptions, 'user' | 'answers'>> {
  const answer = { property };
  return {
    user: { trackedProperties: { total: 1, items: [answer] } },
    answers: Object.fromEntries(OPERATIONS.map((name) => [name, answer])),
  };
}
