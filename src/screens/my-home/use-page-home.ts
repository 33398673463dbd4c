import { useState } from 'react';

import { useShownUprn } from '@/services/current-user';

/**
 * The home that a page is about: its route's. A link names none, and so opens the page for the home that My Home
 * shows by then. Another choice there doesn't change the page under its reader.
 */
export function usePageHome(routeUprn: string | undefined): string | undefined {
  const shownUprn = useShownUprn();
  const [first, setFirst] = useState(shownUprn);
  if (!first && shownUprn) setFirst(shownUprn);
  return routeUprn ?? first;
}
