/*
 * Runs the account deletion screen against a spied `Linking.openURL`, which stands for the mail
 * app. The tests follow the ways a deletion can end: the mail opens and the user is signed out,
 * the user has moved on meanwhile, the user keeps the account, or there is no mail app. The last
 * test covers a user who could not be loaded in full. Most of them start from openAndConfirm,
 * which leaves the screen with the box ticked and the delete button ready.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { navigationRef, SCREEN } from '@/navigation';
import { DynamicStorageKeys, getItem, initSessionStorage, setItem, StorageKeys } from '@/storage';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

const openURL = jest.spyOn(Linking, 'openURL');
const pressDelete = () => fireEvent.press(screen.getByText('Yes, delete my account'));

beforeEach(() => jest.useFakeTimers());

async function openAndConfirm(user: object) {
  // The spy is shared by the whole file. A reset drops the recorded calls and also a result set by
  // an earlier test, such as a rejection.
  openURL.mockReset();
  const prepare = async () => {
    await initSessionStorage();
    setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
    // The signed-in user is 7. The profile of user 8 is there to show that a deletion clears the
    // data of the deleted user and leaves that of others alone.
    for (const userId of [7, 8]) setItem(DynamicStorageKeys.searchProfile(userId), {});
  };
  const app = await renderScreen(SCREEN.ACCOUNT_DELETION, undefined, { user, prepare });
  expect(screen.getByRole('button', { name: 'Delete account' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  return app;
}

test.each(['KVR', 'apple'])('an account from %s opens one mail, signs out and leaves', async (source) => {
  const { sent, route } = await openAndConfirm({ email: 'a&b@example.com', registrationSources: [source] });
  const button = screen.getByRole('button', { name: 'Delete account' });
  fireEvent.press(button);
  // The second press comes while the deletion is under way. The button must ignore it, or a second
  // mail would open.
  fireEvent.press(button);
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));

  expect(openURL).toHaveBeenCalledTimes(1);
  // To a mail app a plus is a plus, which `searchParams` would take for a blank.
  const mail = new URL(openURL.mock.calls[0]![0].replaceAll('+', '%2B'));
  expect(mail.pathname).toMatch(/^privacy@/);
  expect(mail.searchParams.get('subject')).toBe('GDPR account deletion');
  // An `&` left unencoded in the address would end the body parameter early, and the user ID would
  // be missing from the mail.
  expect(mail.searchParams.get('body')).toMatch(/a&b@example\.com\s+User ID: 7$/);
  await waitFor(() => expect(sent('signout')).toHaveLength(1));
  // The way home is a reset of the navigation, so a signed-out user cannot go back to the deletion
  // screen.
  expect(navigationRef.canGoBack()).toBe(false);
  expect([7, 8].map((userId) => getItem(DynamicStorageKeys.searchProfile(userId)))).toEqual([null, {}]);
});

test('whoever has gone on by the end of the deletion is left where they are', async () => {
  const { route } = await openAndConfirm({ registrationSources: ['KVR'] });
  let openMail = () => {};
  // Holds back the answer of the mail app until the test calls openMail, which gives the user time
  // to open another tab in the middle of the deletion.
  openURL.mockReturnValue(new Promise((resolve) => (openMail = () => resolve(true))));
  pressDelete();
  await act(async () => navigationRef.navigate(SCREEN.TABS, { screen: SCREEN.SAVED }));
  await act(async () => openMail());
  // Lets the rest of the deletion run to its end, which must not pull the user over to the home
  // screen.
  await passTime(6000);

  expect(route()?.name).toBe(SCREEN.SAVED);
});

test('whoever keeps the account goes back, and nothing is sent', async () => {
  const { sent, route } = await openAndConfirm({});
  fireEvent.press(screen.getByText('No, keep my account'));
  await passTime(1000);

  expect(route()?.name).toBe(SCREEN.ACCOUNT);
  expect(openURL).not.toHaveBeenCalled();
  expect(sent('signout')).toEqual([]);
});

test('without a mail app the user is told where to write, stays signed in, and can still read the policy', async () => {
  const { sent, route, toasts } = await openAndConfirm({});
  openURL.mockRejectedValue(new Error('No Activity found'));
  pressDelete();

  const text = expect.stringMatching(/^Please write to privacy@/);
  await waitFor(() => expect(toasts()).toEqual([{ type: 'error', heading: 'Something went wrong', text }]));
  expect(sent('signout')).toEqual([]);
  expect(route()?.name).toBe(SCREEN.ACCOUNT_DELETION);
  // A failure has to release the button, so that the user can try again.
  expect(screen.getByRole('button', { name: 'Delete account' })).not.toBeBusy();

  fireEvent.press(screen.getByRole('link', { name: 'Privacy Policy' }));
  await waitFor(() =>
    expect(route()).toMatchObject({ name: SCREEN.LEGAL_SCREEN, params: { path: 'privacy' } }),
  );
});

// The second and third rows load a user with one field missing. The screen must treat that like a
// failed load, as the deletion could not name the account or decide about the Apple token.
test.each([
  ['account', FAILS],
  ['address, which the mail has to name,', { user: { ...TEST_USER, email: DOWN } }],
  ['origin, which decides about the Apple token,', { user: { ...TEST_USER, registrationSources: DOWN } }],
])('an %s that could not be loaded can be loaded again', async (_, fetchUser) => {
  const answers: RenderOptions['answers'] = { fetchUser };
  await renderScreen(SCREEN.ACCOUNT_DELETION, undefined, { user: {}, answers });
  expect(screen.queryByText('Yes, delete my account')).toBeNull();

  delete answers.fetchUser;
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Yes, delete my account');
});
