const INTERVAL_WHILE_OFFLINE_MS = 2000;
const INTERVAL_WHILE_ONLINE_MS = 30_000;

/** Reports the test's answer now and then, and whenever the function that it gives is called. */
export function keepTesting(
  isReachable: () => Promise<boolean>,
  report: (isReachable: boolean) => void,
): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestTest = 0;

  async function run() {
    clearTimeout(timer);
    const thisTest = ++latestTest;
    const answer = await isReachable();
    if (thisTest !== latestTest) return;

    report(answer);
    timer = setTimeout(test, answer ? INTERVAL_WHILE_ONLINE_MS : INTERVAL_WHILE_OFFLINE_MS);
  }

  const test = () => void run();
  test();
  return test;
}
