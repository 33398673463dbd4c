import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';

import { extractRegularIds, type SearchResultsData } from '@/features/listing/model';
import { TOP_LEAD_LISTING_IDS_QUERY } from '@/graphql';

const NONE: readonly number[] = [];

/** The listings with the most enquiries. Each is asked about once for a path, unless that request fails. */
export function useTopLeadListingIds(path: string, answer: SearchResultsData | undefined): readonly number[] {
  const client = useApolloClient();
  const [found, setFound] = useState({ path, ids: NONE });
  const latest = useRef({ path, asked: new Set<number>() });
  if (found.path !== path) setFound({ path, ids: NONE });

  useEffect(() => {
    if (latest.current.path !== path) latest.current = { path, asked: new Set() };
    const search = latest.current;
    const listingIds = answer ? extractRegularIds(answer).filter((id) => !search.asked.has(id)) : [];
    if (listingIds.length === 0) return;

    listingIds.forEach((id) => search.asked.add(id));
    client
      // The cache would keep one entry for every list of ids, and never be asked for it again.
      .query({ query: TOP_LEAD_LISTING_IDS_QUERY, variables: { listingIds }, fetchPolicy: 'no-cache' })
      .then(({ data }) => {
        const leads = data?.topLeadListingIds?.filter((id) => id !== null) ?? [];
        if (latest.current !== search || leads.length === 0) return;
        setFound(({ ids }) => ({ path, ids: [...new Set([...ids, ...leads])] }));
      })
      .catch(() => listingIds.forEach((id) => search.asked.delete(id)));
  }, [client, path, answer]);

  return found.ids;
}
