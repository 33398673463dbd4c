import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ERROR_MESSAGE, type AuthenticationType } from '@/config';
import { SIGN_IN_USER_V4_MUTATION } from '@/graphql';
import { goBack, SCREEN, type PostAuthenticationAction } from '@/navigation';
import { GoogleSignin } from '@/services/sign-in';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';
import { sampleAnswer } from '@test/sample-answers';
import { AFTER_SIGN_IN, fill, pressTwice, refusal, sendByKeyboard, SUCCESS } from '@test/sign-in';

jest.useFakeTimers();

const email = 'ada@example.com';

const open = (
  authenticationType: AuthenticationType,
  answers?: RenderOptions['answers'],
  action?: PostAuthenticationAction,
) => renderScreen(SCREEN.PASSWORD_AUTH, { authenticationType, initialEmail: email, action }, { answers });

const chooseTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test.each([
  ['INVALID_CREDENTIALS', ERROR_MESSAGE.INCORRECT_EMAIL_PASSWORD, 'Forgot password?'],
  ['EMAIL_VERIFICATION_NEEDED', ERROR_MESSAGE.PASSWORD_AUTHENTICATION, 'Reset password'],
  ['MAX_ATTEMPTS_EXCEEDED', ERROR_MESSAGE.SOMETHING_WENT_WRONG, 'Forgot password?'],
  [undefined, ERROR_MESSAGE.SOMETHING_WENT_WRONG, 'Forgot password?'],
])(
  'a sign-in refused with %s says "%s", and leaves the password to be corrected',
  async (code, message, wayOn) => {
    await open('sign-in', { signinUserV4: code ? { signinUserV4: refusal(code) } : FAILS });
    await fill('Password', 'x');
    await pressTwice('Sign in');
    await screen.findByText(message);
    expect(screen.getByLabelText('Password')).toHaveDisplayValue('x');
    expect(screen.getByRole('button', { name: wayOn })).toBeTruthy();
  },
);

test.each([
  ['Forgot password?', { name: SCREEN.FORGOT_PASSWORD_SCREEN }],
  [/passcode/i, { name: SCREEN.AUTHENTICATION, params: { initialEmail: email } }],
])('"%s" is a way on without the password', async (button, next) => {
  const { route } = await open('sign-in');
  fireEvent.press(screen.getByRole('button', { name: button }));
  await waitFor(() => expect(route()).toMatchObject(next));
});

test('the password can be read while it is typed', async () => {
  await open('sign-in');
  await fill('Password', 'secret');
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByLabelText('Hide password'));
  expect(isHidden()).toBe(true);
});

const WEAK = { signinUserV4: refusal('WEAK_PASSWORD') };

test('a weak password opens its change, and stays neither in the route nor in the field', async () => {
  const { route } = await open('sign-in', { signinUserV4: WEAK });
  await fill('Password', 'short');
  await sendByKeyboard('Password');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.CHANGE_PASSWORD));
  expect(route()?.params).toEqual({ email });

  act(goBack);
  expect(screen.getByLabelText('Password')).toHaveDisplayValue('');
});

test('a late "weak password" leads nobody away who has left', async () => {
  const { route } = await open('sign-in', { signinUserV4: () => delay(1000).then(() => WEAK) });
  await fill('Password', 'short');
  await pressTwice('Sign in');
  act(goBack);
  await passTime(2000);
  expect(route()?.name).toBe(SCREEN.SEARCH_HOME);
});

test('a sign-in that another one has replaced leaves its button free', async () => {
  jest.spyOn(GoogleSignin, 'signIn').mockResolvedValue({ status: 'cancelled' });
  const data = sampleAnswer(SIGN_IN_USER_V4_MUTATION, { signinUserV4: SUCCESS });
  const headers = { 'x-quarvo-session': JSON.stringify({ quarvoat: 'token' }) };
  await open('sign-in', {
    signinUserV4: () => jsonResponse({ data }, { headers }),
    fetchUserWithLists: HANGS,
    fetchUser: HANGS,
    fetchUserLoggedInWithFavourites: HANGS,
  });
  await fill('Password', 'secret');
  await pressTwice('Sign in');
  await passTime(100);
  expect(screen.getByRole('button', { name: 'Sign in' })).toBeBusy();

  await pressTwice('Sign in via Google');
  await passTime(20_000);
  expect(screen.getByRole('button', { name: 'Sign in' })).not.toBeBusy();
});

test('a registration is checked first, and sends the opt-out inverted even after a change of tab', async () => {
  const answers = { registerUserV4: { registerUserV4: refusal('WEAK_PASSWORD') } };
  const { sent } = await open('register', answers);
  await fill('Email address', 'ada@example');
  await pressTwice('Register');
  expect(screen.getByText('Please enter a valid email address')).toBeTruthy();
  expect(screen.getByText('Password required')).toBeTruthy();
  await fill('Email address', email);
  await fill('Password', 'summer');
  await pressTwice('Register');
  expect(screen.getByText(ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG)).toBeTruthy();
  // By a password manager, which doesn't enter the field.
  fireEvent.changeText(screen.getByLabelText('Password'), 'Password-1');
  expect(screen.queryByText(ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG)).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Password'), 'winter');
  expect(screen.getByText(ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG)).toBeTruthy();
  await fill('Password', 'Password-1');
  fireEvent(screen.getByLabelText('Password'), 'blur');
  expect(screen.queryByText(ERROR_MESSAGE.PASSWORD_REQUIRED_STRONG)).toBeNull();

  fireEvent.press(screen.getByRole('checkbox'));
  chooseTab('Sign in');
  expect(screen.getByText('Forgot password?')).toBeTruthy();
  chooseTab('Register');
  expect(screen.getByRole('checkbox')).toBeChecked();
  await fill('Password', 'Password-1');
  await pressTwice('Register');

  await screen.findByText('Password is too weak');
  expect(sent('registerUserV4')).toMatchObject([
    { input: { email, consents: [{ consentName: 'consent.insights.22', consentGiven: false }] } },
  ]);

  answers.registerUserV4 = { registerUserV4: refusal('EMAIL_EXISTS') };
  await pressTwice('Register');
  await screen.findByText(ERROR_MESSAGE.EMAIL_EXISTS);
  expect(screen.queryByText('Password is too weak')).toBeNull();
});

test('a new account agrees to marketing unless it opts out, and is asked about the rest', async () => {
  const nextBestAction = { actions: [{ action: 'ALL_MARKETING_CONSENT', extraDetails: null }] };
  const { sent, route } = await open('register', {
    ...AFTER_SIGN_IN,
    registerUserV4: () =>
      delay(500).then(() => ({ registerUserV4: { ...SUCCESS, user: { userId: 7, nextBestAction } } })),
  });
  await fill('Password', ' Password-1 ');
  await pressTwice('Register');
  // Too late for this request.
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();

  await waitFor(() => expect(route()?.name).toBe(SCREEN.MARKETING_PREFERENCES));
  const consents = [{ consentName: 'consent.insights.22', consentGiven: true }];
  const input = { email, password: ' Password-1 ', staySignedIn: true, consents, isLegacyConsents: false };
  expect(sent('registerUserV4')).toMatchObject([{ input }]);
});

test('a registration whose answer was lost is finished by the next press, with its opt-out', async () => {
  const data = sampleAnswer(SIGN_IN_USER_V4_MUTATION, { signinUserV4: SUCCESS });
  const headers = { 'x-quarvo-session': JSON.stringify({ quarvoat: 'token' }) };
  const answers: RenderOptions['answers'] = {
    ...AFTER_SIGN_IN,
    registerUserV4: FAILS,
    signinUserV4: () => jsonResponse({ data }, { headers }),
  };
  const { sent, events, route } = await open('register', answers);
  await fill('Password', 'Password-1');
  await pressTwice('Register');
  await screen.findByText(ERROR_MESSAGE.SOMETHING_WENT_WRONG);
  answers.registerUserV4 = { registerUserV4: refusal('EMAIL_EXISTS') };

  // Nothing is known of another address.
  await fill('Email address', 'eda@example.com');
  await pressTwice('Register');
  await screen.findByText(ERROR_MESSAGE.EMAIL_EXISTS);
  expect(sent('signinUserV4')).toEqual([]);

  await fill('Email address', email);
  fireEvent.press(screen.getByRole('checkbox'));
  await pressTwice('Register');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  expect(sent('signinUserV4')).toMatchObject([{ input: { email, password: 'Password-1' } }]);
  expect(sent('updateUserConsents')).toMatchObject([{ input: { consents: [{ id: 22, agreed: false }] } }]);
  await waitFor(() => expect(events('Registration')).toHaveLength(1));
});

test('the switch to a passcode takes along the address, the opt-out and what led to the sign-in, and no password', async () => {
  const action = { type: 'save-listing', listingId: '42', price: 1, analytics: {} } as const;
  const { route } = await open('sign-in', {}, action);
  // As keyboards complete an address.
  await fill('Email address', ' grace@example.com ');
  await fill('Password', 'secret');
  chooseTab('Register');
  fireEvent.press(screen.getByRole('checkbox'));
  await pressTwice('Send one-time passcode instead');
  expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
  const initialEmail = 'grace@example.com';
  expect(route()?.params).toEqual({ authenticationType: 'sign-in', initialEmail, action, hasOptedOut: true });
});
