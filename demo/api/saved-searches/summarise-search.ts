import { GraphQLError } from 'graphql';

import { pictureUrl } from '../listings';
import { runSearch } from '../search';

const PREVIEW_IMAGES = 3;

/** How many homes the path finds, with the first few photos. One bad path must not spoil the others. */
export function summariseSearch(path: string, origin: string) {
  try {
    const { matches, path: parsed } = runSearch(path);
    const photos = matches.flatMap((listing) => listing.photos[0] ?? []).slice(0, PREVIEW_IMAGES);
    return {
      savedSearchId: parsed.query.get('user_alert_id'),
      count: matches.length,
      images: photos.map(({ name }) => ({ src: pictureUrl(origin, name, 354, 255) })),
    };
  } catch (error) {
    if (error instanceof GraphQLError) return { count: 0, images: [] };
    throw error;
  }
}
