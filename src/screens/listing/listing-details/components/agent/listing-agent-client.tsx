import { useEffect, useState } from 'react';

import { ListingAgentCarousel } from '@/features/listing/agent-carousel';
import { useRetry } from '@/services/network';
import { useKeptState } from '@/utils/hooks';

import { getAgentListingsInput, type AgentListingsInput } from './agent-listings-input';
import { fetchAgentListings } from './fetch-agent-listings';

/** The other homes of a listing's agent. */
export function ListingAgentClient({ listingId }: { listingId: string }) {
  const [input, setInput] = useKeptState<AgentListingsInput | null | undefined>('agent listings', undefined);
  const [hasFailed, setHasFailed] = useState(false);
  const isAsked = input === undefined && !hasFailed;

  useEffect(() => {
    if (!isAsked) return;
    const request = new AbortController();
    const query = new URLSearchParams({ listingId, limit: '15', excludeOriginal: 'true' });

    void fetchAgentListings(query, request.signal)
      .then((answer) => answer && getAgentListingsInput(answer))
      // The user has not asked for these homes, so without them the page simply ends.
      .catch(() => undefined)
      .then((homes) => {
        if (request.signal.aborted) return;
        setInput(homes);
        setHasFailed(homes === undefined);
      });
    return () => request.abort();
  }, [isAsked, listingId, setInput]);

  useRetry(async () => setHasFailed(false));

  return input && <ListingAgentCarousel {...input} />;
}
