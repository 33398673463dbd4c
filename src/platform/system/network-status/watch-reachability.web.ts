import { API_ORIGIN, IS_DEMO } from '@/config';

const TEST_TIMEOUT_MS = 4000;
const INTERVAL_WHILE_OFFLINE_MS = 2000;
const INTERVAL_WHILE_ONLINE_MS = 30_000;

async function testReachability(): Promise<boolean> {
  if (!navigator.onLine || !IS_DEMO) return navigator.onLine;

  try {
    const signal = AbortSignal.timeout(TEST_TIMEOUT_MS);
    return (await fetch(`${API_ORIGIN}/health`, { cache: 'no-store', signal })).ok;
  } catch {
    return false;
  }
}

export function watchReachability(report: (isReachable: boolean) => void): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestTest = 0;

  async function test() {
    clearTimeout(timer);
    const thisTest = ++latestTest;
    const isReachable = await testReachability();
    if (thisTest !== latestTest) return;

    report(isReachable);
    timer = setTimeout(test, isReachable ? INTERVAL_WHILE_ONLINE_MS : INTERVAL_WHILE_OFFLINE_MS);
  }

  // Focus returns when somebody comes back from the switches of the demo page.
  for (const event of ['online', 'offline', 'focus']) window.addEventListener(event, test);
  void test();
}
