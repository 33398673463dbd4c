/*
 * Builds a complete listing from a brief that may fix any of its facts. The home comes first, the
 * offer is priced from it, and the texts and pictures are derived from the merged facts.
 */
import { createRandom } from '../../random';
import { agentsOf } from '../agents';
import { positionOfHouse } from '../streets';
import { addressOf, bulletsOf, descriptionOf, titleOf } from './descriptions';
import { generateHome } from './generate-home';
import { generateOffer } from './generate-offer';
import type { Listing, ListingFacts } from './listing';
import { floorPlansOf, photosOf, styleOf } from './pictures';

export type ListingBrief = Pick<ListingFacts, 'id' | 'section' | 'street' | 'houseNumber'> &
  Partial<ListingFacts>;

export function generateListing(brief: ListingBrief): Listing {
  const { id, section, street, houseNumber } = brief;
  const { place } = street;
  // Keyed by the id and shared by the steps below, so an added or moved draw alters what follows
  // it.
  const random = createRandom(`listing/${id}`);
  const home = generateHome(random, place, section, brief);
  const offer = generateOffer(random, home, place, section, brief);
  // New homes go to developers and the rest to other agents, and an agent without a phone is
  // passed over.
  const agents = agentsOf(place).filter((agent) => agent.isDeveloper === home.isNewHome && agent.phone);

  // The brief is spread last so that its values override the generated ones, before any text is
  // written from them.
  const facts: ListingFacts = {
    ...home,
    ...offer,
    uprn: `2000${id}`,
    place,
    postcode: street.postcode,
    coordinates: positionOfHouse(street, houseNumber),
    agent: random.pick(agents),
    photoCount: offer.promotion ? random.int(8, 11) : random.int(5, 9),
    floorPlanFormat: random.chance(0.85) ? 'image' : null,
    hasTour: random.chance(0.2),
    hasDocuments: random.chance(0.4),
    ...brief,
  };

  return {
    ...facts,
    title: titleOf(facts),
    address: addressOf(facts),
    description: descriptionOf(random, facts),
    bullets: bulletsOf(facts),
    style: styleOf(facts),
    photos: photosOf(facts),
    floorPlans: floorPlansOf(facts),
  };
}
