import { Linking } from 'react-native';

import { getLaunchingLink, onIncomingLink } from '.';

const LINK = 'https://quarvo.example/for-sale/details/1/';

test('a link that has reached the open window is not opened again as the one that launched it', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);
  const open = jest.fn();
  onIncomingLink(open);
  expect(await getLaunchingLink()).toBe(LINK);

  listen.mock.lastCall![1]({ url: LINK });
  expect(open.mock.calls).toEqual([[LINK]]);
  expect(await getLaunchingLink()).toBeNull();

  // The same link may well launch the next window.
  onIncomingLink(open);
  expect(await getLaunchingLink()).toBe(LINK);
});
