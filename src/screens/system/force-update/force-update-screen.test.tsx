import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ANDROID_PLAY_STORE_URL } from '@/config';
import { SCREEN } from '@/navigation';
import { RemoteConfigurableFeature } from '@/services/remote-config';
import { renderScreen } from '@test/render-screen';

const { MINIMUM_APP_VERSION } = RemoteConfigurableFeature;

test('an app that is too old shows nothing but the way to its update', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await renderScreen(SCREEN.SEARCH_HOME, undefined, { remoteConfig: { [MINIMUM_APP_VERSION]: '99.0.0' } });
  expect(screen.queryByText('Find your next home')).toBeNull();

  fireEvent.press(screen.getByText('Update now'));
  expect(openURL.mock.calls).toEqual([[ANDROID_PLAY_STORE_URL]]);
});
