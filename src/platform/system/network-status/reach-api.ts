import { API_ORIGIN } from '@/config';

const TEST_TIMEOUT_MS = 4000;

/** Whether our API answers. Only the demo server has this page, but "not found" is an answer too. */
export async function reachApi(): Promise<boolean> {
  try {
    const signal = AbortSignal.timeout(TEST_TIMEOUT_MS);
    await fetch(`${API_ORIGIN}/health`, { cache: 'no-store', signal });
    return true;
  } catch {
    return false;
  }
}
