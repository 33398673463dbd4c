/*
 * Presses something that needs a user on a rendered screen, and checks which callbacks ran and
 * where the app ended up. The cases cross two things: whether a session exists and whether the
 * server answers. Hanging queries prove that the decision waits for no reply.
 */
import { act, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { client } from '@/services/network';
import { setItem, StorageKeys } from '@/storage';
import { HANGS, renderScreen, type RenderOptions } from '@test/render-screen';

import { signInFirst } from '.';

const HERE = SCREEN.FORGOT_PASSWORD_SCREEN;

const UNKNOWN: RenderOptions = {
  answers: { fetchUser: HANGS, fetchUserLoggedInWithFavourites: HANGS },
  // Empties the cache, so that no user already held there can answer for the silent server.
  prepare: () => client.clearStore(),
};

const WITH_SESSION: RenderOptions = {
  ...UNKNOWN,
  async prepare() {
    await client.clearStore();
    setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
  },
};

test.each<[string, RenderOptions, does: string[], endsOn: string]>([
  ['a user', { user: {} }, ['run', 'show'], HERE],
  ['a stranger', {}, [], SCREEN.AUTHENTICATION],
  ['the holder of a session, while the server is silent', WITH_SESSION, ['run', 'show'], HERE],
  ['somebody without one, while the server is silent', UNKNOWN, [], SCREEN.AUTHENTICATION],
])('%s comes at once to what was pressed, or to sign-in', async (_who, options, does, endsOn) => {
  const app = await renderScreen(HERE, undefined, options);

  const done: string[] = [];
  await act(async () => {
    // The promise is not awaited, because run and show must both have been called before
    // signInFirst first yields.
    void signInFirst({
      action: { type: 'navigate-to-account' },
      run: () => done.push('run'),
      show: () => done.push('show'),
    });
    // At the press itself.
    expect(done).toEqual(does);
  });

  expect(app.route()?.name).toBe(endsOn);
  expect([app.toasts(), screen.queryByTestId('loading-overlay')]).toEqual([[], null]);
});

test('what is pressed before sign-in has covered it is kept, too', async () => {
  const app = await renderScreen(HERE, undefined);
  const [first, second] = ['1', '2'].map((listingId) => ({ type: 'save-listing', listingId }) as const);
  // Both presses fall into one act, so the second finds sign-in open and takes listing 1 along as
  // its earlier errand.
  await act(async () => [first!, second!].forEach((action) => void signInFirst({ action })));
  expect(app.route()?.params).toMatchObject({ action: { ...second, earlier: first } });
});
