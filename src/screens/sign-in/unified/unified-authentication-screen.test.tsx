import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { ERROR_MESSAGE } from '@/config';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { goBack, SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { startSignIn } from '@/services/network';
import { initEncryptedStorage } from '@/storage';
import { delay } from '@/utils/async';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';
import { AFTER_SIGN_IN, fill, pressTwice, refusal, sendByKeyboard, SUCCESS } from '@test/sign-in';

const email = 'ada@example.com';
const SEND_FAILED = 'Failed to generate one-time passcode. Please try again.';
const SENT = { generateAndSendOneTimePasscodeToUser: { generatedOneTimePasscode: { status: 'success' } } };
const NOT_SENT = { generateAndSendOneTimePasscodeToUser: null };
const notSentAs = (userMessage: string) => ({
  generateAndSendOneTimePasscodeToUser: { generatedOneTimePasscode: { status: 'error', userMessage } },
});
/** What led to the sign-in. */
const HIDE = { type: 'hide-listing', listingId: '42' } as const;
const BY_PASSWORD = { authConfig: { isOtpFlow: false } };

async function submitAddress(answers: RenderOptions['answers'], typed = ` ${email} `) {
  const app = await renderScreen(
    SCREEN.AUTHENTICATION,
    { authenticationType: 'sign-in', action: HIDE },
    { flags: [AmplitudeFlag.AUTH_REFACTOR], answers: { ...AFTER_SIGN_IN, ...answers } },
  );
  await fill('Email address', typed);
  await pressTwice('Next');
  return app;
}

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
beforeEach(() => announce.mockClear());

test.each([[{ authConfig: { isOtpFlow: true } }], [{ authConfig: { isOtpFlow: null } }], [FAILS]])(
  'unless the server asks for a password, a passcode is sent (%#)',
  async (getAuthConfig) => {
    const { sent } = await submitAddress({ getAuthConfig });
    await screen.findByText('New code sent!');
    expect(sent('generateAndSendOneTimePasscode')).toEqual([{ email }]);
    expect(announce).not.toHaveBeenCalled();

    await fill('Enter code', '12345 ');
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  },
);

test.each([
  [FAILS, SEND_FAILED, 'Send a new code'],
  [notSentAs('Not so often.'), 'Not so often.', 'Send a new code (60s)'],
])(
  'a first passcode that is not sent says why, and another can be asked for (%#)',
  async (answer, message, thenOffers) => {
    const getAuthConfig = { authConfig: { isOtpFlow: true } };
    const { sent } = await submitAddress({ getAuthConfig, generateAndSendOneTimePasscode: answer });
    await screen.findByText(message);
    await pressTwice('Send a new code');
    await screen.findByText(message);
    expect(sent('generateAndSendOneTimePasscode')).toHaveLength(2);
    expect(screen.getByText(thenOffers)).toBeTruthy();
    expect(screen.queryByText(/sent/)).toBeNull();
  },
);

test('an address with a mistake in it is not looked up, and the field says why until it is typed anew', async () => {
  const { sent } = await submitAddress({}, 'ada@');
  await screen.findByText('Please enter a valid email address');
  expect(sent('getAuthConfig')).toEqual([]);
  await fill('Email address', email);
  fireEvent(screen.getByLabelText('Email address'), 'blur');
  expect(screen.queryByText('Please enter a valid email address')).toBeNull();
});

test.each([
  ['agrees to marketing', true],
  ['that ticks the opt-out does not', false],
])('a new user %s', async (_, consentGiven) => {
  const generatedOneTimePasscode = { status: 'success' };
  const { sent } = await submitAddress({
    getAuthConfig: { authConfig: { isOtpFlow: true } },
    generateAndSendOneTimePasscode: {
      generateAndSendOneTimePasscodeToUser: { generatedOneTimePasscode, shouldDisplaySoftOptIn: true },
    },
  });
  await screen.findByText('New code sent!');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  if (!consentGiven) fireEvent.press(screen.getByRole('checkbox'));
  await fill('Enter code', '123456');
  await sendByKeyboard('Enter code');
  expect(sent('signInWithOneTimePasscode')).toMatchObject([
    { input: { email, consents: [{ consentGiven }] } },
  ]);
});

test('an address that is looked up late gives up no sign-in that has begun since', async () => {
  let isNewerGivenUp = () => true;
  const { sent } = await submitAddress({
    getAuthConfig() {
      isNewerGivenUp = startSignIn();
      return { authConfig: { isOtpFlow: true } };
    },
  });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());
  expect(isNewerGivenUp()).toBe(false);
  expect(sent('generateAndSendOneTimePasscode')).toEqual([]);
});

test('whoever closes the sign-in while the address is looked up gets no passcode', async () => {
  const { sent } = await submitAddress({
    getAuthConfig() {
      goBack();
      return { authConfig: { isOtpFlow: true } };
    },
  });
  await act(() => delay(100));
  expect(sent('generateAndSendOneTimePasscode')).toEqual([]);
});

test('an address that was typed on another form needs no second typing', async () => {
  const { sent } = await renderScreen(
    SCREEN.AUTHENTICATION,
    { authenticationType: 'sign-in', initialEmail: email },
    { flags: [AmplitudeFlag.AUTH_REFACTOR], answers: { getAuthConfig: BY_PASSWORD } },
  );
  await pressTwice('Next');
  await screen.findByText("What's your password?");
  expect(sent('getAuthConfig')).toEqual([{ email }]);
});

test('an address cannot be changed while it is looked up', async () => {
  await submitAddress({ getAuthConfig: () => delay(100).then(() => BY_PASSWORD) });
  expect(screen.getByLabelText('Email address')).toHaveProp('editable', false);
  await screen.findByText("What's your password?");
});

test('a mistyped password can be corrected, and signs in without any passcode', async () => {
  let answer: object = refusal('INVALID_CREDENTIALS');
  const { sent, route } = await submitAddress({
    getAuthConfig: BY_PASSWORD,
    signInWithPassword: () => ({ signInWithPassword: answer }),
  });
  await screen.findByText("What's your password?");
  await fill('Password', 'secret');
  await sendByKeyboard('Password');
  await screen.findByText(ERROR_MESSAGE.INCORRECT_EMAIL_PASSWORD);
  expect(screen.getByLabelText('Password')).toHaveDisplayValue('secret');

  answer = SUCCESS;
  await fill('Password', ' secret');
  await sendByKeyboard('Password');

  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  const input = { email, password: ' secret', staySignedIn: true };
  expect(sent('signInWithPassword').slice(1)).toMatchObject([{ input }]);
  expect(sent('generateAndSendOneTimePasscode')).toEqual([]);
});

test('a weak password opens its change, and does not stay in the field', async () => {
  const signInWithPassword = { signInWithPassword: refusal('WEAK_PASSWORD') };
  const { route } = await submitAddress({ getAuthConfig: BY_PASSWORD, signInWithPassword });
  await screen.findByText("What's your password?");
  await fill('Password', 'short');
  await sendByKeyboard('Password');
  await waitFor(() => expect(route()).toMatchObject({ name: SCREEN.CHANGE_PASSWORD, params: { email } }));
  act(goBack);
  expect(screen.getByLabelText('Password')).toHaveDisplayValue('');
});

test('"Get back in" sends one passcode and records the preference, which holds when the address is typed again', async () => {
  let authConfig = BY_PASSWORD;
  const { sent } = await submitAddress({
    getAuthConfig: () => authConfig,
    updatePreferredAuthFlow() {
      authConfig = { authConfig: { isOtpFlow: true } };
      return (FAILS as () => object)();
    },
  });
  await screen.findByText('Get back in');
  await pressTwice('Get back in');
  await screen.findByText('We sent a code to your email');
  expect(sent('generateAndSendOneTimePasscode')).toHaveLength(1);
  expect(sent('updatePreferredAuthFlow')).toEqual([{ input: { email, preferredAuthFlow: 'OTP' } }]);

  await pressTwice('Edit email address');
  await fill('Email address', email);
  await pressTwice('Next');
  expect(await screen.findByLabelText('Enter code')).toBeTruthy();
});

test.each([
  ['sent', SENT],
  ['not sent', NOT_SENT],
])('a passcode that is %s late leaves the steps of another address alone', async (_, late) => {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await submitAddress({
    getAuthConfig: BY_PASSWORD,
    generateAndSendOneTimePasscode: () => held.then(() => late),
  });
  await screen.findByText('Get back in');
  await pressTwice('Get back in');
  await pressTwice('Edit email address');
  await fill('Email address', 'eda@example.com');
  await sendByKeyboard('Email address');
  await screen.findByText('eda@example.com');
  await fill('Password', 'secret');
  expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();

  await act(async () => {
    release();
    await delay(50);
  });
  expect(screen.getByText("What's your password?")).toBeTruthy();
});

test('too many attempts lead to a passcode, which is announced once it has been sent', async () => {
  await initEncryptedStorage();
  let isMailDown = true;
  await submitAddress({
    getAuthConfig: BY_PASSWORD,
    signInWithPassword: { signInWithPassword: refusal('MAX_ATTEMPTS_EXCEEDED') },
    generateAndSendOneTimePasscode: () => (isMailDown ? NOT_SENT : SENT),
    signInWithOneTimePasscode: { signInWithOneTimePasscode: refusal('ODD', 'Wrong code.') },
  });
  await screen.findByText("What's your password?");
  await fill('Password', 'guess');
  await pressTwice('Next');

  await screen.findByText(SEND_FAILED);
  expect(screen.getByRole('button', { name: 'Send a new code' })).toBeEnabled();

  await fill('Enter code', '111111');
  await pressTwice('Next');
  await screen.findByText('Wrong code.');
  expect(screen.queryByText(SEND_FAILED)).toBeNull();
  expect(screen.queryByText(/sent/)).toBeNull();
  expect(unfinishedSignIn.read()).toBeNull();

  isMailDown = false;
  await pressTwice('Send a new code');
  const countdown = screen.getByText('Send a new code (60s)');
  expect(countdown).toBeDisabled();
  // Or TalkBack would say every second.
  expect(countdown.props.importantForAccessibility).toBe('no');
  await screen.findByText(/^Looks like you're struggling, so we've sent you a code/);
  expect(screen.getByText('We just sent the code to')).toBeTruthy();
  expect(announce.mock.calls).toEqual([['New code sent!']]);
  expect(screen.queryByText('Wrong code.')).toBeNull();
  expect(unfinishedSignIn.read()).toMatchObject({ email, action: HIDE });
});

test('a passcode that was sent before Android ended the app can be typed, or left for another address', async () => {
  await initEncryptedStorage();
  unfinishedSignIn.write({ email, hasSoftOptIn: true, hasOptedOut: true });
  const answers = {
    getAuthConfig: { authConfig: { isOtpFlow: true } },
    generateAndSendOneTimePasscode: {
      generateAndSendOneTimePasscodeToUser: {
        ...SENT.generateAndSendOneTimePasscodeToUser,
        shouldDisplaySoftOptIn: true,
      },
    },
  };
  await renderScreen(
    SCREEN.AUTHENTICATION,
    { authenticationType: 'sign-in' },
    { flags: [AmplitudeFlag.AUTH_REFACTOR], answers },
  );
  await screen.findByText('We sent a code to your email');
  expect(screen.queryByText('New code sent!')).toBeNull();
  expect(screen.getByRole('checkbox')).toBeChecked();

  await pressTwice('Edit email address');
  expect(screen.getByLabelText('Email address')).toBeTruthy();
  expect(unfinishedSignIn.read()).toBeNull();

  // The opt-out is the user's, and not the address's.
  await fill('Email address', 'eda@example.com');
  await pressTwice('Next');
  await screen.findByText('eda@example.com');
  expect(screen.getByRole('checkbox')).toBeChecked();
});
