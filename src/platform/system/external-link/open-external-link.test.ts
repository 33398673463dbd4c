import { Linking } from 'react-native';

import { ANDROID_PLAY_STORE_URL, ANDROID_PLAY_STORE_WEB_URL } from '@/config';
import { logger } from '@/utils/logger';

import { openExternalLink, openInMatchingApp, openStorePage } from '.';

const openURL = jest.spyOn(Linking, 'openURL');
const report = jest.spyOn(logger, 'captureException');

beforeEach(() => {
  openURL.mockReset();
  report.mockReset();
});

test.each([
  ['HTTPS://example.com', true],
  ['mailto:a@example.com', true],
  ['intent://scan#Intent;end', false],
  ['javascript:alert("https://")', false],
  ['file:///data', false],
])('%s may open: %p', async (url, mayOpen) => {
  expect(await openExternalLink({ type: 'url', url })).toBe(mayOpen);
  expect(openURL).toHaveBeenCalledTimes(mayOpen ? 1 : 0);
});

test('a phone without the store app gets the store on the web', async () => {
  openURL.mockRejectedValueOnce(new Error('no such app'));
  expect(await openStorePage()).toBe(true);
  expect(openURL.mock.calls).toEqual([[ANDROID_PLAY_STORE_URL], [ANDROID_PLAY_STORE_WEB_URL]]);
});

test.each([
  ['mailto:a@example.com', 1],
  ['sms:07700900123', 0],
])('without an app for %s in a web page, %i errors are reported', async (address, count) => {
  openURL.mockRejectedValueOnce(new Error('no such app'));
  await openInMatchingApp(address);
  expect(report).toHaveBeenCalledTimes(count);
});
