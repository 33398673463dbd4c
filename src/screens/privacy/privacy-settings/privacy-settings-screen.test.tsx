import { act, fireEvent, screen } from '@testing-library/react-native';

import { reset, SCREEN } from '@/navigation';
import { storage, StorageKeys } from '@/storage';
import { passTime } from '@test/pass-time';
import { HANGS, renderScreen, type RenderOptions } from '@test/render-screen';

jest.useFakeTimers();

test.each<[string, RenderOptions, ms: number]>([
  ['somebody signed out', {}, 1000],
  ['a user', { user: {} }, 6000],
])('"Save" leads %s on while the server is silent', async (_who, options, ms) => {
  const app = await renderScreen(SCREEN.FEEDBACK, undefined, {
    ...options,
    answers: { trackedProperties: HANGS },
  });
  // As start-up asks it: with nothing below.
  act(() => {
    storage.remove(StorageKeys.APOLLO_COOKIE_PREFERENCES);
    reset({ name: SCREEN.PRIVACY });
  });
  fireEvent.press(screen.getByRole('button', { name: 'Customise' }));
  await passTime(1000);

  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await passTime(ms);
  expect(app.route()?.name).toBe(SCREEN.MY_HOME_ONBOARDING);
});
