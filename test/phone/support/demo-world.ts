import { randomUUID } from 'node:crypto';

import type { DemoAccount } from '../../../demo/world/accounts';
import type { Disk } from '../device/types';

export interface Situation {
  account?: DemoAccount['name'];
  /** A fresh install: no consent given, not onboarded. */
  firstRun?: boolean;
  flags?: Record<string, string>;
  remoteConfig?: Record<string, string>;
  /** What goes wrong, by operation or service, as on the /demo page. */
  switches?: Record<string, string>;
}

export const demoPort = () => Number(process.env.DEMO_PORT);

/** Gives a phone a world of the demo server's to itself, and fills its disk with what the app has stored there. */
export async function enterDemoWorld({ account, firstRun, ...settings }: Situation) {
  const sandbox = randomUUID();

  /** Asks the API of the /demo page. */
  async function askDemo(method: string, address: string, body?: object) {
    const answer = await fetch(`http://localhost:${demoPort()}/demo/api/${address}`, {
      method,
      // Or a later call might meet a connection that the server is just closing.
      headers: {
        'content-type': 'application/json',
        cookie: `demo-sandbox=${sandbox}`,
        connection: 'close',
      },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${address}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  }

  await askDemo('PUT', 'settings', settings);
  const { localStorage } = await askDemo('POST', 'device', { account, firstRun });
  // The browser keeps what MMKV keeps, under "quarvo/<store>/<key>".
  const stored = Object.entries<string>(localStorage).map(
    ([key, value]) => [key.split('/').slice(2).join('/'), JSON.parse(value)] as const,
  );
  const disk: Disk = new Map([
    ['cookies', new Map([['demo-sandbox', sandbox]])],
    ['mmkv.default', new Map(stored)],
  ]);
  return { disk, askDemo };
}
