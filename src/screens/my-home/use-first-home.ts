import { useEffect } from 'react';

import { useMyHomeProperties } from '@/features/property/tracking';
import { showHome } from '@/services/current-user';

/**
 * For a page that a link has opened before any home is known: finds the user's first one and lets My Home show it.
 * Pass the page's own home, if there is one.
 */
export function useFirstHome(uprn: string | undefined) {
  const { myHomeProperties, loading, error, refetch } = useMyHomeProperties({ skip: uprn !== undefined });
  const first = uprn === undefined ? myHomeProperties[0]?.property.uprn : undefined;

  useEffect(() => {
    if (first) showHome(first);
  }, [first]);

  return { loading: loading || first !== undefined, error: uprn === undefined ? error : undefined, refetch };
}
