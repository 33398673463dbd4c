import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { act, configure, fireEvent, screen } from '@testing-library/react-native';

import { API_ORIGIN } from '@/config';
import { watchReachability } from '@/platform/system/network-status/watch-reachability';

import { runDemoForTests } from '../demo/testing';
import { patientTimers } from './patient-timers';

/** For tests of the whole app with its Android files, against the demo server. Only native modules are stood in for. */
export function connectToDemo(): void {
  // A busy machine may need long for each of its many steps.
  jest.setTimeout(600_000);
  configure({ asyncUtilTimeout: 60_000 });
  const demo = runDemoForTests();

  /** The app's own `fetch` is a native module. This one takes the emulator's address to the test's server. */
  const fetchFromDemo: typeof fetch = (address, { method, headers, body } = {}) =>
    new Promise((resolve, reject) => {
      const url = String(address).replace(API_ORIGIN, `http://127.0.0.1:${demo.port()}`);
      request(url, { method, headers: Object.fromEntries(new Headers(headers)) }, (answer) => {
        const init = { status: answer.statusCode, headers: answer.headers as Record<string, string> };
        resolve(text(answer).then((content) => new Response(content, init)));
      })
        .on('error', reject)
        .end(body);
    });

  beforeAll(() => {
    globalThis.fetch = fetchFromDemo;
    Object.assign(globalThis, patientTimers);
    jest.mocked(watchReachability).mockImplementation((report) => report(true));
  });
}

/** A browser draws a text outside a `Text`; on a phone it is an error. */
function findLooseTexts(node: typeof screen.root | string): string[] {
  if (typeof node === 'string') return [node];
  return String(node.type) === 'Text' ? [] : node.children.flatMap(findLooseTexts);
}

export async function press(role: string, name: string | RegExp) {
  const control = await screen.findByRole(role, { name });
  expect(findLooseTexts(screen.root)).toEqual([]);
  // Awaited, because some presses change the app only after a promise.
  await act(async () => fireEvent.press(control));
}
