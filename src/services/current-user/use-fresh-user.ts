import { useEffect, useState } from 'react';

import { askForUser, joinUserRequest } from './ask-for-user';
import { useFetchUser } from './use-fetch-user';

/**
 * For a form that depends on what the user may have changed on another device: asks the server as the form opens, or
 * once it is `wanted`. `isFresh` says that it has answered since. It knows nothing of somebody who is signed out, and
 * isn't asked about them.
 */
export function useFreshUser({ wanted = true } = {}) {
  const user = useFetchUser().userResponse?.user;
  const userId = user?.loggedIn ? user.userId : undefined;
  const [freshId, setFreshId] = useState<number | null>();

  useEffect(() => {
    if (userId === undefined || !wanted) return;
    let isOpen = true;
    void (joinUserRequest() ?? askForUser()).then((answer) => isOpen && setFreshId(answer?.user?.userId));
    return () => {
      isOpen = false;
      setFreshId(undefined);
    };
  }, [userId, wanted]);

  return { user, isFresh: user !== undefined && userId === freshId };
}
