import { useEffect, useState } from 'react';

import { useMyHomeProperties } from '@/features/property/tracking';
import { showFirstHome, useShownUprn } from '@/services/current-user';

/**
 * The home that a page is about: its route's. A link names none, and so opens the page for the home that My Home
 * shows by then, or else for the user's first one, which My Home shows from then on. Another choice there doesn't
 * change the page under its reader.
 */
export function usePageHome(routeUprn: string | undefined) {
  const shownUprn = useShownUprn();
  const [opened, setOpened] = useState(shownUprn);
  if (!opened && shownUprn) setOpened(shownUprn);
  const uprn = routeUprn ?? opened;

  const { myHomeProperties, loading, error, refetch } = useMyHomeProperties({ skip: uprn !== undefined });
  const first = myHomeProperties[0]?.property.uprn;

  useEffect(() => {
    if (first) showFirstHome(first);
  }, [first]);

  return { uprn, loading: loading || first !== undefined, error, refetch };
}
