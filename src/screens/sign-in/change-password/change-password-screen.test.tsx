import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { SCREEN } from '@/navigation';
import { endSession } from '@/services/network';
import { jsonResponse } from '@test/fake-api';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';
import { fill, pressTwice, refusal, sendByKeyboard } from '@test/sign-in';

import { usePasswordWithHints, validatePasswordHints, type PasswordForm } from './password-rules';

const CHANGED = { changeUserPassword: { __typename: 'AuthActionSuccess' } };
const FAILURE = 'We had trouble changing your password, please retry.';

const openSignedIn = (answers?: RenderOptions['answers']) =>
  renderScreen(SCREEN.CHANGE_PASSWORD_SCREEN, undefined, { user: {}, answers });

// A blank is a character like any other, and sign-in sends it too.
const NEW_PASSWORD = 'Stronger-1 ';

async function fillForm(currentPassword: string, newPassword = NEW_PASSWORD) {
  await fill('Current password', currentPassword);
  await fill('New password', newPassword);
  await fill('Confirm new password', newPassword);
}

const submitButton = () => screen.getByRole('button', { name: 'Change password' });

test.each([
  ['Abc def1', true],
  ['Abcdef1_', true],
  ['Abcde1! ', false],
  ['abcdef1!', false],
])('the new password %j passes: %s', (password, passes) => {
  expect(validatePasswordHints(password)).toBe(passes);
});

test('the rules of a new password are marked once something is typed', () => {
  const { result } = renderHook(() => {
    const form = useForm<PasswordForm>({ defaultValues: { newPassword: '' } });
    return { ...form, marks: usePasswordWithHints(form.control).passwordHints.map(({ isMet }) => isMet) };
  });
  expect(new Set(result.current.marks)).toEqual(new Set([undefined]));
  act(() => result.current.setValue('newPassword', 'a'));
  expect(result.current.marks).toEqual([false, true, false, false, false]);
});

test.each([
  [CHANGED, 'Your password has been changed.', 1],
  [{ changeUserPassword: refusal('WEAK_PASSWORD') }, 'Password is too weak', 1],
  // A second wrong password could lock the account.
  [{ changeUserPassword: refusal('INVALID_CREDENTIALS') }, FAILURE, 1],
  [() => jsonResponse({}, { status: 429 }), FAILURE, 1],
  [FAILS, FAILURE, 2],
])('the answer %j shows "%s"', async (changeUserPassword, text, requests) => {
  const { sent } = await openSignedIn({ changeUserPassword });
  await fillForm('old-secret');
  await pressTwice('Change password');
  await screen.findByText(text);

  const passwords = { password: 'old-secret', newPassword: NEW_PASSWORD, newPasswordConfirm: NEW_PASSWORD };
  expect(sent('changeUserPassword')[0]).toEqual({ input: { email: TEST_USER.email, ...passwords } });
  expect(sent('changeUserPassword')).toHaveLength(requests);
});

test.each([1, 2])('a changed password is reported as changed, though %i answers were lost', async (lost) => {
  let held = 'old-secret';
  let requests = 0;
  const { route } = await openSignedIn({
    changeUserPassword({ input }) {
      const { password, newPassword } = input as { password: string; newPassword: string };
      if (password !== held) return { changeUserPassword: refusal('INVALID_CREDENTIALS') };
      held = newPassword;
      requests += 1;
      return requests > lost ? CHANGED : jsonResponse({}, { status: 500 });
    },
  });
  for (let press = 1; press <= lost; press++) {
    await fillForm('old-secret', `Stronger-${press}`);
    await sendByKeyboard('Confirm new password');
  }
  await screen.findByText('Your password has been changed.');
  expect(held).toBe(`Stronger-${lost}`);
  await pressTwice('Go back to my account');
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
});

test.each([1, 2])('a user whose session ends during request %i changes nothing more', async (last) => {
  let requests = 0;
  const { sent, route, toasts } = await openSignedIn({
    changeUserPassword() {
      requests += 1;
      if (requests === last) endSession();
      return jsonResponse({}, { status: 500 });
    },
  });
  await fillForm('old-secret');
  await pressTwice('Change password');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.AUTHENTICATION));
  expect([sent('changeUserPassword').length, toasts()]).toEqual([last, []]);
});

test('an address that has failed is asked for again at the press', async () => {
  const answers: RenderOptions['answers'] = {
    changeUserPassword: CHANGED,
    fetchUser: { user: { ...TEST_USER, email: DOWN } },
  };
  await openSignedIn(answers);
  await fillForm('old-secret');
  delete answers.fetchUser;
  await pressTwice('Change password');
  await screen.findByText('Your password has been changed.');
});

test('a new password that is confirmed by another one cannot be sent, whichever was typed last', async () => {
  await openSignedIn();
  await fillForm('old-secret');
  expect(submitButton()).toBeEnabled();
  await fill('Confirm new password', 'Stronger-2');
  expect(submitButton()).toBeDisabled();

  await fill('Confirm new password', NEW_PASSWORD);
  await act(async () => fireEvent(screen.getByLabelText('Confirm new password'), 'blur'));
  await fill('New password', 'Stronger-2');
  expect(screen.getByText('Please enter the same value again.')).toBeOnTheScreen();
});

test('a short current password is taken only from a user who was refused for it', async () => {
  await openSignedIn();
  await fillForm('short');
  expect(submitButton()).toBeDisabled();
  screen.unmount();

  const email = 'weak@example.com';
  const { sent } = await renderScreen(
    SCREEN.CHANGE_PASSWORD,
    { email },
    { answers: { changeUserPassword: CHANGED } },
  );
  await fillForm('short');
  await pressTwice('Change password');
  await screen.findByText('Your password has been changed.');
  expect(sent('changeUserPassword')).toMatchObject([{ input: { email, password: 'short' } }]);
  expect(screen.getByRole('button', { name: 'Sign in' })).toBeTruthy();
});
