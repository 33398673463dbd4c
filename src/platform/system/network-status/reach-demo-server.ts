import { API_ORIGIN } from '@/config';

const TEST_TIMEOUT_MS = 4000;

/** Whether the demo server answers. That is all the internet that its app needs. */
export async function reachDemoServer(): Promise<boolean> {
  try {
    const signal = AbortSignal.timeout(TEST_TIMEOUT_MS);
    return (await fetch(`${API_ORIGIN}/health`, { cache: 'no-store', signal })).ok;
  } catch {
    return false;
  }
}
