import { Linking } from 'react-native';

import { ANDROID_PLAY_STORE_URL, ANDROID_PLAY_STORE_WEB_URL } from '@/config';

import { openExternalLink, openStorePage } from '.';

const openURL = jest.spyOn(Linking, 'openURL');

beforeEach(() => openURL.mockReset());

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
