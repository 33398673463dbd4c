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

/** Somebody signed in whose homes these are, and a server that knows no others. For `renderScreen`. */
export function ownerOf(
  ...homes: Record<string, unknown>[]
): Required<Pick<RenderOptions, 'user'>> & { answers: Record<string, (variables: object) => object> } {
  const items = homes.map((property) => ({ property }));
  const findHome = (variables: { uprn?: unknown }) =>
    items.find(({ property }) => property.uprn === variables.uprn) ?? { property: null };
  return {
    user: { trackedProperties: { total: items.length, items } },
    answers: Object.fromEntries(OPERATIONS.map((name) => [name, findHome])),
  };
}
