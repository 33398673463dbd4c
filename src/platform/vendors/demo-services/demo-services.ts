import { API_ORIGIN, IS_DEMO, IS_DEV, USES_DEMO_SERVER } from '@/config';
import { TimeoutError } from '@/utils/async';

// In the browser the demo server stands in for the outside services. Other browser builds have none.

type Sink =
  | 'rudderstack'
  | 'firebase'
  | 'amplitude'
  | 'sentry'
  | 'google-sign-in'
  | 'push'
  | 'messaging'
  | 'ads'
  | 'replay'
  | 'phone';

const REPORT_TIMEOUT_MS = 3000;

const queues = new Map<Sink, Promise<unknown>>();

async function request(path: string, timeout: number, init?: RequestInit): Promise<Response> {
  const signal = AbortSignal.timeout(timeout);
  const response = await fetch(`${API_ORIGIN}/demo/services/${path}`, { ...init, signal }).catch((error) => {
    throw signal.aborted ? new TimeoutError(timeout) : error;
  });
  if (!response.ok) throw new Error(`The service ${path} answered with status ${response.status}`);
  return response;
}

export async function readFromDemo(
  service: 'flags' | 'remote-config',
  timeout: number,
): Promise<Record<string, string>> {
  const hasDemoServices = IS_DEMO || (IS_DEV && USES_DEMO_SERVER);
  if (!hasDemoServices) return {};
  const response = await request(service, timeout);
  return response.json();
}

/**
 * Like the real clients, it queues the report and never makes its caller wait or fail. One request at a
 * time keeps a sink's reports in order, and a hanging sink from taking all of the browser's connections.
 */
export function reportToDemo(sink: Sink, name: string, payload: object): void {
  if (!IS_DEMO) return;

  const init = {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ name, payload }),
    keepalive: true,
  };
  const send = () => request(`${sink}/events`, REPORT_TIMEOUT_MS, init).catch(() => undefined);
  const earlierReports = queues.get(sink) ?? Promise.resolve();
  queues.set(sink, earlierReports.then(send));
}
