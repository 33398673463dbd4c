import { ALL_HIDDEN_LISTING_IDS } from '@/graphql';
import { askForUserInPassing, getSignInState, USER_WITH_LISTS } from '@/services/current-user';
import { renew } from '@/services/network';
import { useOnForeground } from '@/utils/hooks';

/**
 * Mounted for the whole run: the user changes their records on other devices too, and finds that done on returning
 * to this one, wherever they are.
 */
export function RecordKeeper() {
  useOnForeground(() => {
    const state = getSignInState();
    if (state === 'unknown') void askForUserInPassing();
    if (state !== 'in') return;
    void renew(USER_WITH_LISTS);
    void renew({ query: ALL_HIDDEN_LISTING_IDS });
  });
  return null;
}
