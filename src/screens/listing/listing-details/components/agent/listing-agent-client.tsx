import { useEffect } from 'react';

import { ListingAgentCarousel } from '@/features/listing/agent-carousel';
import { useKeptState } from '@/utils/hooks';

import { getAgentListingsInput, type AgentListingsInput } from './agent-listings-input';
import { fetchAgentListings } from './fetch-agent-listings';

/** The other homes of a listing's agent. */
export function ListingAgentClient({ listingId }: { listingId: string }) {
  const [input, setInput] = useKeptState<AgentListingsInput | null | undefined>('agent listings', undefined);

  const isAsked = input === undefined;

  useEffect(() => {
    if (!isAsked) return;
    const request = new AbortController();
    const query = new URLSearchParams({ listingId, limit: '15', excludeOriginal: 'true' });

    void fetchAgentListings(query, request.signal)
      .then(getAgentListingsInput)
      // The user has not asked for these homes, so without them the page simply ends.
      .catch(() => null)
      .then((answer) => {
        if (!request.signal.aborted) setInput(answer);
      });
    return () => request.abort();
  }, [isAsked, listingId, setInput]);

  return input && <ListingAgentCarousel {...input} />;
}
