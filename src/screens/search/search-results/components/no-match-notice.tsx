import type { ListingItem } from '@/features/listing/model';

import { isMatch } from '../result-rows';
import { Notice } from './notice';

/** For a search with ideal features, when none of its homes is known to have them. */
export function NoMatchNotice({ listings }: { listings: readonly ListingItem[] }) {
  if (listings.some(isMatch)) return null;

  return (
    <Notice
      icon="new"
      text="Some listings may still match your ideal features, even without a match label."
      variant="neutralContrast"
    />
  );
}
