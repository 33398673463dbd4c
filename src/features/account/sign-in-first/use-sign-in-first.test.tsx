/*
 * Renders whole screens and ends, loses or withholds the session to see when sign-in opens over
 * them. Some screens cannot be used without a user and give way at once, while SCREEN.MY_HOME also
 * opens for somebody signed out and asks when a session ends on it. Closing sign-in is checked as
 * well, since it leads to a different place for each kind.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { signOut } from '@/features/account/sign-out';
import { navigate, navigationRef, openInTabs, SCREEN } from '@/navigation';
import { isSignedIn } from '@/services/current-user';
import { AmplitudeFlag } from '@/services/flags';
import { client } from '@/services/network';
import { setItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

const flags = [AmplitudeFlag.NOTIFICATION_CENTRE];

test.each([
  SCREEN.ACCOUNT_DELETION,
  SCREEN.CHANGE_EMAIL_SCREEN,
  SCREEN.CHANGE_PASSWORD_SCREEN,
  SCREEN.HIDDEN_LISTINGS_SCREEN,
  SCREEN.NOTIFICATION_PREFERENCES,
])('%s gives way to sign-in', async (name) => {
  const { route } = await renderScreen(name, undefined, { flags });
  expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
});

test('a server that gives no answer sends nobody to sign in', async () => {
  const answers = { fetchUser: FAILS, fetchUserWithLists: FAILS, fetchUserLoggedInWithFavourites: FAILS };
  const { route } = await renderScreen(SCREEN.HIDDEN_LISTINGS_SCREEN, undefined, { user: {}, answers });
  // Leaves time for the failed answers to arrive, as a check made at once would pass before a
  // wrong redirect could happen.
  await act(() => delay(100));
  expect(route()?.name).toBe(SCREEN.HIDDEN_LISTINGS_SCREEN);
});

test('a lost session leads back to the screen, and closing sign-in to the Account tab', async () => {
  // Kept in a variable because the test changes this same object after rendering, to alter what
  // the server says from then on.
  const answers: RenderOptions['answers'] = {};
  const { route } = await renderScreen(SCREEN.NOTIFICATION_PREFERENCES, undefined, {
    user: {},
    flags,
    answers,
  });
  await act(async () => navigate(SCREEN.SAVED_SEARCH_NOTIFICATIONS));
  expect(route()?.name).toBe(SCREEN.SAVED_SEARCH_NOTIFICATIONS);

  // Set before signing out, so that a fetch made afterwards finds nobody signed in.
  answers.fetchUser = { user: { loggedIn: false } };
  await act(() => signOut());
  const params = { action: { type: 'return-to-form', userId: 7 } };
  expect(route()).toMatchObject({ name: SCREEN.AUTHENTICATION, params });
  // The screen stays right beneath sign-in, which is what lets the user return to it.
  expect(navigationRef.getRootState()?.routes.at(-2)?.name).toBe(SCREEN.SAVED_SEARCH_NOTIFICATIONS);
  await act(async () => navigationRef.goBack());
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
});

describe('a screen that shows something without a user, too', () => {
  const items = [{ property: { uprn: '1', trackedProperty: { relationship: 'HOMEOWNER' } } }];
  const user = { trackedProperties: { total: 1, items } };
  const open = (params = { isDeepLink: true }) => renderScreen(SCREEN.MY_HOME, params, { user });

  test.each([true, false])('asks once when the session ends on show; link: %s', async (isDeepLink) => {
    const { route } = await open({ isDeepLink });
    // Opens the action sheet first, because the action handed to sign-in has to name the sheet
    // that was open when the session ended.
    fireEvent.press(await screen.findByLabelText('Actions'));
    await screen.findByText('Edit property alerts');
    await act(() => signOut());
    const action = { type: 'return-to-form', userId: 7, sheet: { id: 'property-actions-action-sheet' } };
    expect(route()).toMatchObject({ name: SCREEN.AUTHENTICATION, params: { action } });
    await waitFor(() => expect(screen.queryByText('Edit property alerts')).toBeNull());
    // A single step back must reach the screen and stay there. A second sign-in on the stack, or
    // another request to sign in, would show here.
    await act(async () => navigationRef.goBack());
    expect(route()?.name).toBe(SCREEN.MY_HOME);
  });

  test('asks also whoever has signed in since it opened', async () => {
    let known: object | undefined;
    // Whatever query is looked up gets the current value of known, so one assignment changes all
    // the answers at once.
    const answers = new Proxy<NonNullable<RenderOptions['answers']>>({}, { get: () => known });
    const { route } = await renderScreen(SCREEN.MY_HOME, { isDeepLink: false }, { answers });

    known = { user: TEST_USER };
    setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
    // The user and token are in place before the cached user is dropped, so a query that this sets
    // off already finds somebody signed in.
    await act(async () => void client.cache.evict({ fieldName: 'user' }));
    await act(() => delay(100));
    // Signing in moves nobody, which shows that the redirect below comes from the sign-out.
    expect([isSignedIn(), route()?.name]).toEqual([true, SCREEN.MY_HOME]);

    known = undefined;
    await act(() => signOut());
    expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
  });

  test('asks nothing of somebody who has signed out on the Account tab', async () => {
    const { route } = await open();
    // Leaves the screen before the session ends, in contrast to the tests above, where it ends in
    // full view.
    await act(async () => openInTabs(SCREEN.ACCOUNT));
    await act(() => signOut());
    await act(async () => openInTabs(SCREEN.MY_HOME, { isDeepLink: true }));
    expect(route()?.name).toBe(SCREEN.MY_HOME);
  });
});
