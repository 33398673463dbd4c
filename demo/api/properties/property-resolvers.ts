import { findHome, fullAddressOf, knownHomes, UPRNS, type KnownHome } from '../../world/sold-homes';
import { STREETS, type Street } from '../../world/streets';
import { apiError, type Resolvers } from '../context';
import { suggestPlaces } from '../places';
import { presentAddress, presentProperty } from './present-property';

const MOST_ADDRESS_SUGGESTIONS = 15;
const FAILING_POSTCODE = 'ZZ99ZZ';
const EMPTY_POSTCODE = 'ZZ00ZZ';

const compact = (postcode: string) => postcode.replace(/\s/g, '').toUpperCase();
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\d]+/gu) ?? [];

const inStreetOrder = (a: KnownHome, b: KnownHome) =>
  a.street.name.localeCompare(b.street.name) ||
  a.houseNumber - b.houseNumber ||
  (a.flatNumber ?? 0) - (b.flatNumber ?? 0);

/** Every typed word must begin a word of the address. */
function homesMatching(text: string): KnownHome[] {
  const typed = wordsOf(text);
  if (typed.length === 0) return [];
  return knownHomes().filter((home) => {
    const words = wordsOf(fullAddressOf(home));
    return typed.every((start) => words.some((word) => word.startsWith(start)));
  });
}

export const propertyResolvers: Resolvers = {
  Query: {
    property(_, { uprn }: { uprn?: string | null }, context) {
      if (uprn === UPRNS.failing) throw apiError('INTERNAL_SERVER_ERROR', 'The property could not be read.');
      const home = findHome(uprn ?? '');
      return home && presentProperty(home, context);
    },

    addressesByPostcode(_, { postcode }: { postcode: string }) {
      const wanted = compact(postcode);
      if (wanted === FAILING_POSTCODE)
        throw apiError('INTERNAL_SERVER_ERROR', 'The addresses could not be read.');
      if (wanted === EMPTY_POSTCODE) return { addresses: [] };
      const isWanted = (street: Street) => compact(street.postcode) === wanted;
      const homes = knownHomes().filter((home) => isWanted(home.street));
      if (homes.length === 0 && !STREETS.some(isWanted)) throw apiError('NOT_FOUND', 'Not Found');
      return { addresses: homes.sort(inStreetOrder).map(presentAddress) };
    },

    getAreaAndPropertyAutocompletionSuggestions(_, args: { searchQuery: string; locationPrefix: string }) {
      const homes = homesMatching(args.searchQuery).sort(inStreetOrder);
      return {
        areas: () => suggestPlaces(args.locationPrefix),
        properties: {
          total: homes.length,
          addresses: homes.slice(0, MOST_ADDRESS_SUGGESTIONS).map(presentAddress),
        },
      };
    },
  },
};
