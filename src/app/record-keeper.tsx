import { ALL_HIDDEN_LISTING_IDS, GET_USER_WITH_LISTS } from '@/graphql';
import { getSignInState } from '@/services/current-user';
import { renew } from '@/services/network';
import { useOnForeground } from '@/utils/hooks';

/**
 * Mounted for the whole run: the user changes their records on other devices too, and finds that done on returning
 * to this one, wherever they are.
 */
export function RecordKeeper() {
  useOnForeground(() => {
    if (getSignInState() !== 'in') return;
    void renew({ query: GET_USER_WITH_LISTS, variables: { offset: 0, limit: 1 } });
    void renew({ query: ALL_HIDDEN_LISTING_IDS });
  });
  return null;
}
