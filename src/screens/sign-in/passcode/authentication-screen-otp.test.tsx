/*
 * Drives signing in by passcode and by Google through the rendered screen, against fake replies,
 * and checks the requests, the route and the words on show. Tests start with open, or with
 * reachPasscode when they need a filled passcode field, and override single replies of a
 * successful sign-in. The clock is faked throughout, so countdowns, slow replies and expiry depend
 * on the time that a test lets pass. The record of an unfinished sign-in outlives an unmount
 * within a test, which is how an app ended by Android is imitated.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { openSignIn } from '@/features/account/sign-in-first';
import { unfinishedSignIn } from '@/features/account/unfinished-sign-in';
import { goBack, navigate, SCREEN, type PostAuthenticationAction } from '@/navigation';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { client, hasSession, startSignIn } from '@/services/network';
import { GoogleSignin } from '@/services/sign-in';
import { initEncryptedStorage, removeItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { setInternetReachable } from '@test/reachability';
import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';
import { AFTER_SIGN_IN, fill, pressTwice, refusal, sendByKeyboard, SUCCESS } from '@test/sign-in';

const email = 'ada@example.com';
const PASSCODE_FIELD = 'Enter your one-time passcode';
const VERIFY_FAILED = 'Failed to verify one-time passcode. Please try again.';
const SEND_FAILED = 'Failed to generate one-time passcode. Please try again.';

/** What led to the sign-in. */
const HIDE: PostAuthenticationAction = { type: 'hide-listing', listingId: '42' };

/**
 * Builds the data of a reply to a request for a passcode. The second argument decides whether the
 * passcode step offers the opt-out checkbox, and by default it does not.
 */
const sending = (generatedOneTimePasscode: object, shouldDisplaySoftOptIn = false) => ({
  generateAndSendOneTimePasscodeToUser: { generatedOneTimePasscode, shouldDisplaySoftOptIn },
});

/**
 * The given answers are spread last, so they replace the default reply of the same operation and
 * leave the others successful. An action stands for what the user was about to do before signing
 * in.
 */
function open(
  answers: RenderOptions['answers'] = {},
  initialEmail = email,
  action?: PostAuthenticationAction,
) {
  return renderScreen(
    SCREEN.AUTHENTICATION,
    { authenticationType: 'sign-in', initialEmail, action },
    {
      // The server knows them from the sign-in on.
      user: {},
      // Starts signed out and with an empty query cache. Otherwise the token and the user from an
      // earlier sign-in could carry over into this render.
      prepare: () => {
        removeItem(StorageKeys.QUARVO_ACCESS_TOKEN);
        return client.clearStore();
      },
      answers: {
        ...AFTER_SIGN_IN,
        generateAndSendOneTimePasscode: sending({ status: 'success' }),
        signInWithOneTimePasscode: { signInWithOneTimePasscode: SUCCESS },
        ...answers,
      },
    },
  );
}

/**
 * Ends on the passcode step with 123456 typed but not submitted, so that a test can still tick the
 * checkbox, change the code or let time pass. The heading is awaited because the step opens only
 * after the reply.
 */
async function reachPasscode(answers?: RenderOptions['answers'], action?: PostAuthenticationAction) {
  const app = await open(answers, email, action);
  await pressTwice('Send one-time passcode');
  await screen.findByText('Verify your one-time passcode');
  await fill(PASSCODE_FIELD, '123456');
  return app;
}

// Has to be in place before any screen is rendered. Replies held back by delay, and the countdown,
// then move with the faked clock.
jest.useFakeTimers();
// A record that is left behind would open the next test on the passcode step instead of the
// address.
afterEach(unfinishedSignIn.remove);

test.each([
  ['', 'Enter your email address'],
  [`${email} `, 'Please enter a valid email address'],
])('the address %j is not sent', async (typed, message) => {
  // The address comes in as a route parameter here and is not typed into the field, so the space
  // at its end counts as a mistake.
  const { sent } = await open({}, typed);
  await pressTwice('Send one-time passcode');
  await screen.findByText(message);
  expect(sent('generateAndSendOneTimePasscode')).toEqual([]);
});

// The three rows are a refusal in the server's own words, a refusal without words and a failed
// request. The last two fall back to the general message.
test.each([
  [sending({ status: 'error', userMessage: 'Not so often.' }), 'Not so often.'],
  [sending({ status: 'error', userMessage: null }), SEND_FAILED],
  [FAILS, SEND_FAILED],
])('a passcode that is not sent says why, and the step stays (%#)', async (answer, message) => {
  await open({ generateAndSendOneTimePasscode: answer });
  await pressTwice('Send one-time passcode');
  await screen.findByText(message);
  expect(screen.queryByLabelText(PASSCODE_FIELD)).toBeNull();
});

// Codes that are too long are cut at different ends: 1234567 keeps its first six characters, while
// 123456482913 is an old code with a new one behind it and keeps its last six. Separators go,
// letters may belong to a code, and Arabic-Indic digits become ASCII ones. The 6 in "6-digit" must
// not be taken for the start of the code.
test.each([
  [' 123456', '123456'],
  ['123 456', '123456'],
  ['12 34-56 ', '123456'],
  ['1234567', '123456'],
  // Behind an old one.
  ['123456482913', '482913'],
  ['A1B 2C3', 'A1B2C3'],
  ['٤٨٢٩١٣', '482913'],
  ['Your passcode is 482913.', '482913'],
  ['Your 6-digit passcode: 482 913', '482913'],
])('the pasted code %j is %s', async (pasted, code) => {
  await reachPasscode();
  await fill(PASSCODE_FIELD, pasted);
  expect(screen.getByLabelText(PASSCODE_FIELD)).toHaveDisplayValue(code);
});

test('a mistyped address can be corrected, and only that', async () => {
  const { sent, route } = await reachPasscode({}, HIDE);
  await pressTwice('Edit email address');
  expect(screen.getByLabelText('Email address')).toHaveDisplayValue(email);
  // Going back to the address must not lose the action, or the listing would not be hidden after
  // the sign-in.
  expect(route()?.params).toMatchObject({ action: HIDE });

  // The spaces around the typed address must be gone both on the passcode step and in the request
  // below.
  await fill('Email address', ' eda@example.com ');
  await sendByKeyboard('Email address');
  await screen.findByText('eda@example.com');
  // The code typed before belonged to the first address, so it must not be offered for the second.
  expect(screen.getByLabelText(PASSCODE_FIELD)).toHaveDisplayValue('');
  expect(sent('generateAndSendOneTimePasscode')).toEqual([{ email }, { email: 'eda@example.com' }]);
  await pressTwice('Edit email address');
  expect(screen.getByLabelText('Email address')).toHaveDisplayValue('eda@example.com');
});

test('a passcode that has arrived is still taken, though the pencil was pressed and no other one can be sent', async () => {
  // Encrypted storage is set up before the first passcode is sent, because the test reads the
  // unfinished sign-in back further down.
  await initEncryptedStorage();
  // The reply is looked up on each request through this variable, so that a later assignment
  // changes what the server says without rendering again.
  let answer = (): object => sending({ status: 'success' });
  const { sent, route } = await reachPasscode({ generateAndSendOneTimePasscode: () => answer() });
  await pressTwice('Edit email address');
  answer = FAILS as () => object;
  await fill('Email address', 'eda@example.com');
  await pressTwice('Send one-time passcode');
  await screen.findByText(SEND_FAILED);
  expect(screen.queryByLabelText(PASSCODE_FIELD)).toBeNull();

  // Written in capitals, this is still the address that a passcode went to. The passcode step
  // therefore opens although sending fails again, whereas the second address, which never got one,
  // stayed on its step.
  await fill('Email address', email.toUpperCase());
  await pressTwice('Send one-time passcode');
  await screen.findByText('Verify your one-time passcode');
  expect(screen.getByText(SEND_FAILED)).toBeOnTheScreen();
  // Android may end the app while the user looks for it.
  expect(unfinishedSignIn.read()).toMatchObject({ email });
  await fill(PASSCODE_FIELD, '123456');
  await pressTwice('Continue');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  // The address goes out as it was first sent, not in the capitals typed last.
  expect(sent('signInWithOneTimePasscode')).toMatchObject([{ input: { email } }]);
});

test('the passcode is for the address that it went to, though another was typed meanwhile', async () => {
  const { sent } = await open({
    // Holding the reply for 500 ms leaves room to type a second address while the passcode for the
    // first is still on its way.
    generateAndSendOneTimePasscode: () => delay(500).then(() => sending({ status: 'success' })),
  });
  await pressTwice('Send one-time passcode');
  await fill('Email address', 'eda@example.com');
  await screen.findByText(email);
  await fill(PASSCODE_FIELD, '123456');
  await pressTwice('Continue');
  // Were the address read from the field at this point, the passcode would be sent with an address
  // that it was not made for.
  expect(sent('signInWithOneTimePasscode')).toMatchObject([{ input: { email } }]);
});

test('another passcode can be sent after a minute', async () => {
  const { sent } = await reachPasscode();
  await passTime(60_000);
  // The pattern fits the label both with a countdown, as in "Re-send email (60s)", and without
  // one.
  fireEvent.press(screen.getByText(/^Re-send/));
  await waitFor(() => expect(sent('generateAndSendOneTimePasscode')).toEqual([{ email }, { email }]));
});

test('a typed address goes along to the password, and so does what led to the sign-in', async () => {
  const { route } = await open({}, email, HIDE);
  await fill('Email address', 'eda@example.com');
  await pressTwice('Use password instead');
  await screen.findByLabelText('Password');
  expect(screen.getByLabelText('Email address')).toHaveDisplayValue('eda@example.com');
  expect(route()?.params).toMatchObject({ action: HIDE });
});

/**
 * The checkbox is an opt-out, so its meaning is reversed: ticked gives consentGiven false, and
 * left alone gives true.
 */
const consent = (consentGiven: boolean) => ({
  consents: [{ consentName: 'consent.insights.22', consentGiven }],
  isLegacyConsents: false,
});

// When the checkbox is not offered, no consent may be sent at all, not even a refusal, since the
// user was never asked.
test.each([
  ['not offered', false, false, {}],
  ['left alone', true, false, consent(true)],
  ['ticked', true, true, consent(false)],
])('with the opt-out %s', async (_, isOffered, isTicked, consents) => {
  const { sent, route } = await reachPasscode({
    generateAndSendOneTimePasscode: sending({ status: 'success' }, isOffered),
  });
  if (isTicked) {
    fireEvent.press(screen.getByRole('checkbox'));
    expect(screen.getByRole('checkbox')).toBeChecked();
  }
  await pressTwice('Continue');

  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  expect(sent('generateAndSendOneTimePasscode')).toEqual([{ email }]);
  // The inputs are compared as a whole, so a consent sent in the first row would fail here. A
  // single entry also shows that the double press signed in once.
  expect(sent('signInWithOneTimePasscode').map(({ input }) => input)).toEqual([
    { email, passcode: '123456', staySignedIn: true, ...consents },
  ]);
});

test('an opt-out stands for every address and way of signing in, until sign-in is left', async () => {
  // The refusal keeps the user signed out and on this screen, so that the last steps can leave the
  // sign-in and begin another.
  const { sent } = await reachPasscode({
    generateAndSendOneTimePasscode: sending({ status: 'success' }, true),
    signInWithOneTimePasscode: { signInWithOneTimePasscode: refusal('INVALID_CREDENTIALS') },
  });
  fireEvent.press(screen.getByRole('checkbox'));

  await pressTwice('Edit email address');
  await pressTwice('Send one-time passcode');
  expect(screen.getByRole('checkbox')).toBeChecked();

  // The same choice has to show up in the registration form too, which has a checkbox of its own.
  await pressTwice('Edit email address');
  await pressTwice('Use password instead');
  fireEvent.press(screen.getByRole('tab', { name: 'Register' }));
  expect(screen.getByRole('checkbox')).toBeChecked();

  await fill('Email address', 'eda@example.com');
  await pressTwice('Send one-time passcode instead');
  await pressTwice('Send one-time passcode');
  await fill(PASSCODE_FIELD, '123456');
  await pressTwice('Continue');
  const input = { email: 'eda@example.com', ...consent(false) };
  await waitFor(() => expect(sent('signInWithOneTimePasscode')).toMatchObject([{ input }]));

  // Going back leaves the sign-in, and with it the opt-out ends. The new one starts with an empty
  // checkbox although the same server reply offers it.
  await startAgain();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('an opt-out also stands in the sign-in that a link opens above the one by password', async () => {
  await open({ generateAndSendOneTimePasscode: sending({ status: 'success' }, true) });
  await pressTwice('Use password instead');
  fireEvent.press(screen.getByRole('tab', { name: 'Register' }));
  fireEvent.press(screen.getByRole('checkbox'));

  // This puts a second authentication screen above the first, which has not been left. The choice
  // must therefore be shared between them and not belong to one screen.
  act(() => openSignIn({ type: 'navigate-to-account' }));
  await fill('Email address', email);
  await pressTwice('Send one-time passcode');
  expect(screen.getByRole('checkbox')).toBeChecked();
});

// The rows go from a refusal with words, through one without and a reply without data, to a failed
// request. Only the first has a message of its own to show.
test.each([
  [{ signInWithOneTimePasscode: refusal('INVALID_CREDENTIALS', 'Wrong code.') }, 'Wrong code.'],
  [{ signInWithOneTimePasscode: refusal('ODD') }, VERIFY_FAILED],
  [() => Response.json({ data: { signInWithOneTimePasscode: null } }), VERIFY_FAILED],
  [FAILS, VERIFY_FAILED],
])('a passcode that is not accepted gets words and another try (%#)', async (answer, message) => {
  const { sent, events } = await reachPasscode({ signInWithOneTimePasscode: answer });
  await pressTwice('Continue');
  await screen.findByText(message);
  // Counting matches in the serialised events makes sure that one failure is reported once. With
  // no match yet the result is null, the expectation fails and waitFor tries again.
  await waitFor(() =>
    expect(JSON.stringify(events('Otp Authentication')).match(/verification_failure/g)).toHaveLength(1),
  );

  // The second try uses the keyboard's key, so the form has to be open for input again and not
  // just show the message.
  await sendByKeyboard(PASSCODE_FIELD);
  await waitFor(() => expect(sent('signInWithOneTimePasscode')).toHaveLength(2));
});

test('a short passcode after a wrong one has a complaint of its own, and the next one none', async () => {
  const signInWithOneTimePasscode = refusal('INVALID_CREDENTIALS', 'Wrong code.');
  await reachPasscode({ signInWithOneTimePasscode: { signInWithOneTimePasscode } });
  await pressTwice('Continue');
  await screen.findByText('Wrong code.');

  // A code of three characters is turned down before the server's old complaint can be repeated,
  // and the new message replaces that one.
  await fill(PASSCODE_FIELD, '123');
  await pressTwice('Continue');
  await screen.findByText('Your passcode must be 6 characters.');
  expect(screen.queryByText('Wrong code.')).toBeNull();

  // Typing alone must clear the complaint, without another press of the button.
  await fill(PASSCODE_FIELD, '654321');
  expect(screen.queryByText('Your passcode must be 6 characters.')).toBeNull();
  expect(screen.queryByText('Wrong code.')).toBeNull();
});

test('a server that never answers is given up on after 15 seconds, and the opt-out stands until then', async () => {
  await reachPasscode({
    generateAndSendOneTimePasscode: sending({ status: 'success' }, true),
    signInWithOneTimePasscode: HANGS,
  });
  // The countdown has to run out first. Otherwise the button for another email would be disabled
  // below for that reason, and the check would prove nothing about the running sign-in.
  await passTime(60_000);
  await pressTwice('Continue');
  // This press comes while the choice is already on its way to the server, so it must have no
  // effect.
  fireEvent.press(screen.getByRole('checkbox'));
  // Another passcode would cancel the sign-in.
  expect(screen.getByRole('button', { name: 'Re-send email' })).toBeDisabled();
  // After 14 seconds the sign-in is still pending. The next 1100 ms bring the total to 15.1
  // seconds, just past the limit.
  await passTime(14_000);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(screen.queryByText(VERIFY_FAILED)).toBeNull();
  await passTime(1100);
  expect(screen.getByText(VERIFY_FAILED)).toBeTruthy();
});

test('a sign-in that is accepted once another has begun leads nowhere', async () => {
  const { route, sent } = await reachPasscode({
    // Another sign-in begins after the request has gone out but before its success is handled. The
    // success then belongs to an attempt that has been replaced.
    signInWithOneTimePasscode: () => {
      startSignIn();
      return { signInWithOneTimePasscode: SUCCESS };
    },
  });
  await pressTwice('Continue');
  // Leaves time for a late navigation, which would otherwise come after the checks and go
  // unnoticed.
  await passTime(3000);
  expect(sent('signInWithOneTimePasscode')).toHaveLength(1);
  expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
});

const editAddress = () => pressTwice('Edit email address');
/**
 * Leaves the sign-in and opens a new one for a different address, then asks for a passcode there.
 * That request is what must end the earlier attempt.
 */
async function startAgain() {
  act(goBack);
  act(() =>
    navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', initialEmail: 'eda@example.com' }),
  );
  await pressTwice('Send one-time passcode');
}

// The server accepts after 500 ms and the user's data takes 3000 ms more. Giving up at 100 ms
// therefore comes before there is a session, and at 1000 ms between the session and the data.
test.each([
  ['for another address before it is accepted', 100, editAddress],
  ['for another address while it is still slow', 1000, editAddress],
  ['for another passcode while it is still slow', 1000, startAgain],
])('a sign-in that is given up %s signs nobody in', async (_, wait, giveUp) => {
  const data = { signInWithOneTimePasscode: SUCCESS };
  const headers = { 'x-quarvo-session': JSON.stringify({ quarvoat: 'token' }) };
  const { route } = await reachPasscode({
    signInWithOneTimePasscode: () => delay(500).then(() => jsonResponse({ data }, { headers })),
    fetchUserWithLists: () => delay(3000).then(() => AFTER_SIGN_IN.fetchUserWithLists),
  });
  await pressTwice('Continue');
  await passTime(wait);
  // Checks that the wait hit the intended phase: no session at 100 ms, but one at 1000 ms.
  expect(hasSession()).toBe(wait > 500);

  await giveUp();
  // Six seconds outlast both delays, so a reply that is still under way has arrived by the time of
  // the check. A session that already existed must be gone too.
  await passTime(6000);
  expect([hasSession(), route()?.name]).toEqual([false, SCREEN.AUTHENTICATION]);
});

test('another passcode can be asked for after a minute, also one spent in the mail app', async () => {
  let answer = (): object => sending({ status: 'success' });
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const { sent } = await reachPasscode({ generateAndSendOneTimePasscode: () => answer() });
  const countdown = screen.getByText('Re-send email (60s)');
  expect(countdown).toBeDisabled();
  // Or TalkBack would say every second.
  expect(countdown.props.importantForAccessibility).toBe('no');

  // Moving the system time runs no timers, much as when the app sleeps behind the mail app. One
  // tick of 1000 ms then completes the minute, so the countdown has to go by the clock and not by
  // the number of ticks.
  jest.setSystemTime(Date.now() + 59_000);
  await passTime(1000);
  await pressTwice('Re-send email');
  await screen.findByText('Re-send email (60s)');
  expect(sent('generateAndSendOneTimePasscode')).toHaveLength(2);

  // When sending fails, no new countdown may start: the user must be able to try again at once.
  answer = FAILS as () => object;
  jest.setSystemTime(Date.now() + 60_000);
  await passTime(1000);
  await pressTwice('Re-send email');
  await screen.findByText(SEND_FAILED);
  expect(screen.getByRole('button', { name: 'Re-send email' })).toBeEnabled();
  // Two emails were sent and a third try failed, yet there is a single announcement. A failure
  // must not be read out as a success.
  expect(announce.mock.calls).toEqual([['Email sent']]);
});

test('a sheet does not come back without its screen, which Android has ended with the app', async () => {
  await initEncryptedStorage();
  const payload = { property: { uprn: '100' }, analytics: {} };
  const sheet = { key: 1, id: 'property-update-relationship-action-sheet', payload } as const;
  await reachPasscode({}, { type: 'return-to-form', sheet, userId: 7 });
  // The record survives this, while the screen that the sheet belonged to is gone for good.
  screen.unmount();

  // The saved action is read back and handed to a new screen, so the sign-in still knows of the
  // sheet but no longer has the form to return to.
  const { route } = await open({}, '', unfinishedSignIn.read()?.action);
  await fill(PASSCODE_FIELD, '123456');
  await pressTwice('Continue');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  // Gives the sheet time to open, since a check straight after the navigation could miss it.
  await passTime(1000);
  expect(screen.queryByText('Property relationship')).toBeNull();
});

describe('once Android has ended the app during a sign-in', () => {
  // Leaves behind a sign-in with a ticked opt-out and the action HIDE. A second passcode is sent
  // nine minutes after the first, so that the tests can tell which of the two the ten minutes are
  // counted from.
  beforeEach(async () => {
    await initEncryptedStorage();
    const generateAndSendOneTimePasscode = sending({ status: 'success' }, true);
    await reachPasscode({ generateAndSendOneTimePasscode }, HIDE);
    fireEvent.press(screen.getByRole('checkbox'));
    jest.setSystemTime(Date.now() + 9 * 60_000);
    await passTime(1000);
    await pressTwice('Re-send email');
    screen.unmount();
  });

  test('the newest passcode can still be typed; the opt-out and what led to the sign-in stand', async () => {
    // This is some 14 minutes after the first passcode but only five after the second. The record
    // still holds, so the period starts again with each new passcode.
    jest.setSystemTime(Date.now() + 5 * 60_000);
    // As a link opens it.
    const { sent } = await open({}, '', { type: 'navigate-to-account' });
    await screen.findByText(email);
    expect(screen.getByRole('button', { name: 'Re-send email' })).toBeEnabled();

    await fill(PASSCODE_FIELD, '123456');
    await pressTwice('Continue');
    await waitFor(() =>
      expect(sent('signInWithOneTimePasscode')).toMatchObject([{ input: { email, ...consent(false) } }]),
    );
    // The screen was opened with another action, yet the listing is hidden: the action saved with
    // the unfinished sign-in takes precedence.
    await waitFor(() => expect(sent('HideListing')).toEqual([{ input: { listingId: '42' } }]));
    // Once used, the record must go, or a later start would ask for the passcode again.
    expect(unfinishedSignIn.read()).toBeNull();
  });

  test('the next start opens it again, above the search home', async () => {
    // The splash screen is started as if online, so that it can move on by itself within the time
    // passed below.
    setInternetReachable(true);
    const { route } = await renderScreen(SCREEN.SPLASH, undefined);
    await passTime(7000);
    expect(route()).toMatchObject({ name: SCREEN.AUTHENTICATION, params: { action: HIDE } });

    // The search home must lie underneath, for otherwise going back from the restored sign-in
    // would have nowhere to lead.
    act(goBack);
    expect(route()?.name).toBe(SCREEN.SEARCH_HOME);
  });

  test('another address can be given, and the opt-out stands for it too', async () => {
    await open({ generateAndSendOneTimePasscode: sending({ status: 'success' }, true) });
    await pressTwice('Edit email address');
    expect(screen.getByLabelText('Email address')).toHaveDisplayValue(email);
    // The record goes as soon as the address is being edited, but the opt-out has to outlive it,
    // as the checkbox below shows.
    expect(unfinishedSignIn.read()).toBeNull();

    await fill('Email address', 'eda@example.com');
    await pressTwice('Send one-time passcode');
    expect(screen.getByRole('checkbox')).toBeChecked();
  });

  test('it begins anew after ten minutes', async () => {
    // One millisecond past ten minutes since the second passcode is already too late, and the form
    // is back at the address.
    jest.setSystemTime(Date.now() + 10 * 60_000 + 1);
    await open();
    expect(screen.queryByLabelText(PASSCODE_FIELD)).toBeNull();
  });
});

describe('Google', () => {
  const failure = 'Sorry, something went wrong. Please try again.';

  test('a new account is a registration, and analytics learn no number of it', async () => {
    const identify = jest.spyOn(rudderStackClient, 'identify');
    jest.spyOn(GoogleSignin, 'signIn').mockResolvedValue({ accessToken: 'token' });
    // Given as a function, this field records the arguments that the query passes, which the last
    // check needs.
    const nextBestAction = jest.fn(() => null);
    // The authType decides how the sign-in is reported: REGISTER makes it a Registration event and
    // not a plain sign-in.
    const accepted = { ...SUCCESS, authType: 'REGISTER', user: { userId: 7, nextBestAction } };
    const { sent, events } = await open({ socialSignInGoogleV4: { socialSignInGoogleV4: accepted } });
    await pressTwice('Sign in via Google');
    await waitFor(() =>
      expect(events('Registration')).toMatchObject([{ taxonomy: { signed_in_network: 'google' } }]),
    );
    expect(sent('socialSignInGoogleV4')).toMatchObject([
      { input: { accessToken: 'token', staySignedIn: true } },
    ]);
    expect(identify).toHaveBeenLastCalledWith('uuid-7', expect.objectContaining({ user_id: undefined }));
    // What is asked next differs from what users of a password are asked.
    expect(nextBestAction).toHaveBeenCalledWith({ input: { context: 'AUTH', authOrigin: 'SOCIAL' } });
  });

  test.each([
    [7, SCREEN.ACCOUNT],
    [8, SCREEN.SEARCH_HOME],
  ])('while the server does not say who that is, an errand of user %i ends on %s', async (userId, endsOn) => {
    jest.spyOn(GoogleSignin, 'signIn').mockResolvedValue({ accessToken: 'token' });
    // Both queries for the user fail, and the errand must still be matched to its owner. User 7's
    // goes on to the account, while user 8's is dropped and the search home opens, as nobody may
    // carry out another user's errand.
    const answers = {
      socialSignInGoogleV4: { socialSignInGoogleV4: SUCCESS },
      fetchUserWithLists: FAILS,
      fetchUser: FAILS,
    };
    const { route } = await open(answers, email, { type: 'navigate-to-account', userId });
    await pressTwice('Sign in via Google');
    await waitFor(() => expect(route()?.name).toBe(endsOn));
  });

  test('an account that is picked once another sign-in has begun does not take its place', async () => {
    const { sent } = await open();
    // The other sign-in starts while the picker is open, so the token arrives too late and must
    // not even be sent to the server.
    jest.spyOn(GoogleSignin, 'signIn').mockImplementation(async () => {
      startSignIn();
      return { accessToken: 'token' };
    });
    await pressTwice('Sign in via Google');
    await screen.findByText('Google');
    expect(sent('socialSignInGoogleV4')).toEqual([]);
  });

  test('a passcode that is asked for takes the place of a slow sign-in with Google', async () => {
    jest.spyOn(GoogleSignin, 'signIn').mockResolvedValue({ accessToken: 'token' });
    // The reply takes a second, which leaves time to ask for a passcode after the Google request
    // has gone out.
    const socialSignInGoogleV4 = () => delay(1000).then(() => ({ socialSignInGoogleV4: SUCCESS }));
    const { sent, route } = await open({ socialSignInGoogleV4 });
    await pressTwice('Sign in via Google');
    await pressTwice('Send one-time passcode');
    await passTime(3000);
    // The request did reach the server, so it is the successful reply that has to be ignored, and
    // the passcode step stays open.
    expect(sent('socialSignInGoogleV4')).toHaveLength(1);
    expect(screen.getByLabelText(PASSCODE_FIELD)).toBeOnTheScreen();
    expect(route()?.name).toBe(SCREEN.AUTHENTICATION);
  });

  test('a refused account and a failing client are told, and closing the picker is not', async () => {
    // The three results are used up in order, one for each attempt below. A double press must
    // therefore open the picker once, or the second press would take the next attempt's result.
    jest
      .spyOn(GoogleSignin, 'signIn')
      .mockResolvedValueOnce({ accessToken: 'token' })
      .mockResolvedValueOnce({ status: 'cancelled' })
      .mockRejectedValueOnce(new Error('No Play services'));
    await open({ socialSignInGoogleV4: { socialSignInGoogleV4: refusal('ODD') } });
    await pressTwice('Sign in via Google');
    await screen.findByText(failure);

    await pressTwice('Sign in via Google');
    await screen.findByText('Google');
    // Closing the picker is the user's own choice and no failure. The new attempt must also have
    // cleared the message of the one before.
    expect(screen.queryByText(failure)).toBeNull();

    await pressTwice('Sign in via Google');
    await screen.findByText(failure);
  });
});
