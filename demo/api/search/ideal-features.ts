/*
 * Ranks listings by how many of the wished-for phrases their text mentions and scores the best of
 * them. It also holds the feature names on offer.
 */
import { FEATURES, type Listing } from '../../world/listings';
import { mentions } from './keywords';

const BEST_MATCHES = 8;

export const IDEAL_FEATURES = {
  features: Object.values(FEATURES)
    .map(({ name }) => name)
    .toSorted(),
  popularFeatures: [
    'South facing garden',
    'Home office',
    'Off-street parking',
    'Kitchen island',
    'Period property',
    'Chain free',
  ],
};

/** The few listings that have the most of what was asked for, best first, each with its `SemanticKeywordsMatch`. */
export function matchIdealFeatures(listings: Listing[], keywords: string[]) {
  const wishes = keywords.map((keyword) => ({
    value: keyword.replaceAll('_', ' '),
    isMet: mentions(keyword),
  }));
  // Ties go to the higher appeal. Without keywords nothing passes the filter, so the score never
  // divides by zero.
  const matches = listings
    .map((listing) => ({ listing, met: wishes.filter(({ isMet }) => isMet(listing)) }))
    .filter(({ met }) => met.length > 0)
    .sort((a, b) => b.met.length - a.met.length || b.listing.appeal - a.listing.appeal)
    .slice(0, BEST_MATCHES);

  // The Map keeps this order, and runSearch relies on it. One wish met of two scores 0.5, a
  // PARTIAL match.
  return new Map(
    matches.map(({ listing, met }) => [
      listing,
      {
        score: met.length / wishes.length,
        matchQuality: met.length === wishes.length ? 'GREAT' : 'PARTIAL',
        keywords: met.map(({ value }) => ({ value, textScore: 1 })),
      },
    ]),
  );
}
