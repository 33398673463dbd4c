import { QUARVO_API_BASE_URL } from '@/config';
import { isRecord } from '@/utils/json';
import { logger } from '@/utils/logger';

/** The splash may be waiting, so the web site gets this long to say where a link leads. */
export const DESTINATION_TIMEOUT_MS = 3000;

type Destination = { url: string; token?: string };

function parseDestinationResponse(body: unknown): Destination | null {
  if (!isRecord(body) || typeof body.destination !== 'string') return null;
  const { destination, token } = body;
  logger.info('Resolved deferred deep link', { destination: destination.slice(0, 50) });
  return {
    url: `${QUARVO_API_BASE_URL}/${destination.replace(/^\//, '')}`,
    token: typeof token === 'string' ? token : undefined,
  };
}

/** The page on which the app-install banner was pressed. Without a token, the server goes by the request itself. */
export async function fetchDestination(token?: string): Promise<Destination | null> {
  const query = token ? `token=${encodeURIComponent(token)}` : 'resolve=fingerprint';
  const response = await fetch(`${QUARVO_API_BASE_URL}/api/app/deferred-link?${query}`, {
    headers: { Accept: 'application/json' },
  });
  return response.ok ? parseDestinationResponse(await response.json()) : null;
}
