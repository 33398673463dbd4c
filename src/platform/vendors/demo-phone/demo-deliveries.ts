import { IS_DEMO } from '@/config';
import { tryParseJSON } from '@/utils/json';

// The /demo page sends what a phone gets from outside. Its side of this is demo/control/page/deliver.js.

type Deliveries = {
  link: { url: string };
  /** A marketing push, as the messaging client keeps it. */
  messaging: { url: string };
  push: { data: Record<string, string> };
  replay: { sampleRate: number };
  install: { referrer: string };
};

type Kind = keyof Deliveries;
type Delivery<Of extends Kind = Kind> = { kind: Of; payload: Deliveries[Of] };

const CHANNEL_NAME = 'quarvo-demo-deliveries';
const LAUNCH_KEY = 'quarvo/phone/launch';

const isOf = <Of extends Kind>(kind: Of, delivery: Delivery | null): delivery is Delivery<Of> =>
  delivery?.kind === kind;

function takeStoredLaunch(): Delivery | null {
  try {
    const launch = tryParseJSON<Delivery>(localStorage.getItem(LAUNCH_KEY));
    localStorage.removeItem(LAUNCH_KEY);
    return launch;
  } catch {
    // The browser blocks `localStorage`, so /demo could leave nothing there.
    return null;
  }
}

function connect() {
  // It belongs to this run, even if start-up never comes to ask for it.
  const launch = takeStoredLaunch();

  const channel = new BroadcastChannel(CHANNEL_NAME);
  channel.addEventListener('message', ({ data }) => {
    if (data === 'launch') window.location.assign('/');
  });
  // Held for as long as the page lives: that is how /demo knows that an app is open. Insecure origins have no locks.
  void navigator.locks?.request(CHANNEL_NAME, { mode: 'shared' }, () => new Promise(() => {}));
  return { launch, channel };
}

const inbox = IS_DEMO ? connect() : undefined;

/** What the app was started with. Answers once. */
export function takeLaunchDelivery<Of extends Kind>(kind: Of): Deliveries[Of] | null {
  if (!inbox || !isOf(kind, inbox.launch)) return null;
  const { payload } = inbox.launch;
  inbox.launch = null;
  return payload;
}

/** Listens for what arrives while the app runs, until the returned function is called. */
export function onDemoDelivery<Of extends Kind>(kind: Of, listener: (payload: Deliveries[Of]) => void) {
  const onMessage = ({ data }: MessageEvent<Delivery>) => {
    if (isOf(kind, data)) listener(data.payload);
  };
  inbox?.channel.addEventListener('message', onMessage);
  return () => inbox?.channel.removeEventListener('message', onMessage);
}
