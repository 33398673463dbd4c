import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ANDROID_PLAY_STORE_URL } from '@/config';
import { SCREEN } from '@/navigation';
import { RemoteConfigurableFeature } from '@/services/remote-config';
import { renderScreen } from '@test/render-screen';

const remoteConfig = { [RemoteConfigurableFeature.MINIMUM_APP_VERSION]: '99.0.0' };

test('an app that is too old shows nothing but the way to its update', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await renderScreen(SCREEN.SEARCH_HOME, undefined, { remoteConfig });
  expect(screen.queryByText('Find your next home')).toBeNull();

  fireEvent.press(screen.getByText('Update now'));
  expect(openURL.mock.calls).toEqual([[ANDROID_PLAY_STORE_URL]]);
});

test('a phone with neither the store nor a browser says so', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No Activity found to handle Intent'));
  const { toasts } = await renderScreen(SCREEN.SEARCH_HOME, undefined, { remoteConfig });

  fireEvent.press(screen.getByText('Update now'));
  await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Something went wrong' }]));
});
