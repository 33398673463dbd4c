import { AGENT_LISTINGS_URL } from '@/config';
import type { Sparse } from '@/features/listing/model';
import { fetchWithHeaders } from '@/services/network';

export type AgentListing = { listingId: string | number } & Sparse<{
  image: { caption: string; responsiveImgList: { src: string }[] };
  price: string;
  title: string;
  address: string;
  features: { content: string | number; iconId: string }[];
  listingUris: { detail: string };
}>;

export type AgentListingsResponse = {
  total?: number | null;
  transactionType?: string | null;
  listings?: AgentListing[] | null;
};

/** Nothing when the server refuses; rejects when it cannot be reached. */
export async function fetchAgentListings(
  query: URLSearchParams,
  signal?: AbortSignal,
): Promise<AgentListingsResponse | undefined> {
  const response = await fetchWithHeaders(`${AGENT_LISTINGS_URL}?${query}`, { signal });
  return response.ok ? response.json() : undefined;
}
