/*
 * Drives both change-email screens through real navigation, with fake timers and canned server
 * answers, and checks the requests sent, the words shown and the screen that is open at the end.
 * The answers are looked up when a request is made, not when the screen is rendered. Several tests
 * rely on this and alter the object halfway, so that the server fails first and recovers later, or
 * the other way round.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Keyboard } from 'react-native';

import { SCREEN } from '@/navigation';
import { messagingClient } from '@/platform/vendors/messaging';
import { getItem, setItem } from '@/storage';
import { passTime } from '@test/pass-time';
import { setInternetReachable } from '@test/reachability';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';
import { typeInto } from '@test/type-into';

const SEND = 'sendChangeEmailAddressVerificationEmail';
const ADDRESSES = { oldEmail: 'ada@example.com', newEmail: 'new@example.com' };
/**
 * The request names the account by its old address, under `email`. Verifying sends the same two
 * fields with the passcode added.
 */
const CHANGE = { input: { email: ADDRESSES.oldEmail, newEmail: ADDRESSES.newEmail } };
const NOT_SENT = 'Failed to generate one-time passcode. Please try again.';
const NOT_VERIFIED = 'Failed to verify one-time passcode. Please try again.';

const openVerification = (answers: RenderOptions['answers']) =>
  renderScreen(SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN, ADDRESSES, { user: {}, answers });

/**
 * Serves both screens, as their text inputs share one test ID. Time stands still under the fake
 * timers, so the first wait lets the typed text settle before the press, and the second lets the
 * request and its answer run through before the caller looks at the screen.
 */
async function enter(text: string, button: string) {
  typeInto(screen.getByTestId('text-input'), text);
  await passTime(10);
  fireEvent.press(screen.getByRole('button', { name: button }));
  await passTime(100);
}

beforeEach(() => jest.useFakeTimers());

// The first address is refused for its form, so its row needs no special answer. The other rows
// set the answer to the send request; an error code for a passcode that was not sent and a request
// that fails outright end in the same words.
test.each([
  ['ada@example', {}, 'Please enter a valid email address'],
  [
    'ada@example.com',
    { changeUserEmail: { success: false, errorCode: 'EMAIL_IS_UNCHANGED' } },
    /^You submitted an identical/,
  ],
  ['new@example.com', { changeUserEmail: { success: false, errorCode: 'FAILED_TO_SEND_OTP' } }, NOT_SENT],
  ['new@example.com', FAILS, NOT_SENT],
])('no passcode goes to %s', async (address, answer, words) => {
  const { route } = await renderScreen(SCREEN.CHANGE_EMAIL_SCREEN, undefined, {
    user: {},
    answers: { [SEND]: answer },
  });
  await enter(address, 'Change email');
  // A press that no button takes puts the keyboard away, too.
  act(() => Keyboard.dismiss());

  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(route()?.name).toBe(SCREEN.CHANGE_EMAIL_SCREEN);
});

test('the passcode goes to the new address, for the account of the old one', async () => {
  const { route, sent } = await renderScreen(SCREEN.CHANGE_EMAIL_SCREEN, undefined, { user: {} });
  // The blanks around the address must be gone both from the request and from the params of the
  // next screen.
  await enter(` ${ADDRESSES.newEmail} `, 'Change email');

  expect(sent(SEND)).toEqual([CHANGE]);
  expect(route()).toMatchObject({ name: SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN, params: ADDRESSES });
  expect(screen.getByText(/new@example\.com/)).toBeOnTheScreen();
});

test('an address that has failed can be asked for again', async () => {
  // Just the email field fails here, while the rest of the user still loads. That alone must bring
  // up the retry button.
  const answers: RenderOptions['answers'] = { fetchUser: { user: { ...TEST_USER, email: DOWN } } };
  await renderScreen(SCREEN.CHANGE_EMAIL_SCREEN, undefined, { user: {}, answers });
  await passTime(100);
  // Without this entry the default answer applies again, so the retry finds the address.
  delete answers.fetchUser;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await passTime(100);
  expect(screen.getByText('ada@example.com')).toBeOnTheScreen();
});

// The last column counts the requests. Five characters are stopped by the form, hence 0; six go
// out once and are refused by the server. The server's own message is shown when there is one, and
// a null falls back to the general words.
test.each([
  ['12345', {}, 'Your passcode must be 6 characters', 0],
  ['123456', { verifyChangedUserEmail: { success: false, errorMessage: 'Too late' } }, 'Too late', 1],
  ['123456', { verifyChangedUserEmail: { success: false, errorMessage: null } }, NOT_VERIFIED, 1],
])('the passcode %s is refused with its words', async (passcode, answer, words, requests) => {
  const { sent } = await openVerification({ verifyChangedUserEmail: answer });
  await enter(passcode, 'Verify');

  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(sent('verifyChangedUserEmail')).toHaveLength(requests);
});

test('a short passcode after a wrong one has a complaint of its own', async () => {
  await openVerification({ verifyChangedUserEmail: FAILS });
  await enter('123456', 'Verify');
  expect(screen.getByText(NOT_VERIFIED)).toBeOnTheScreen();

  // This press sends no request, so no new answer can replace the earlier failure. It has to give
  // way to the form's own complaint, or the user would read two messages at once.
  await enter('123', 'Verify');
  expect(screen.getByText('Your passcode must be 6 characters')).toBeOnTheScreen();
  expect(screen.queryByText(NOT_VERIFIED)).toBeNull();
});

test('the tab and messaging get the new address even when the user cannot be read again', async () => {
  jest.spyOn(messagingClient, 'isInitialized').mockReturnValue(true);
  const setEmail = jest.spyOn(messagingClient, 'setEmail').mockImplementation();
  const answers: RenderOptions['answers'] = {
    verifyChangedUserEmail: { verifyChangedUserEmail: { success: true } },
  };
  const { route, toasts, sent } = await openVerification(answers);
  setInternetReachable(true);
  // Set after the screen has opened, so the first read of the user succeeds and a later one fails.
  // The new address on the Account tab therefore has to come from the change itself, not from a
  // fresh read.
  answers.fetchUser = FAILS;
  // Eight characters are typed, two of them blanks. The blanks are dropped before the length is
  // checked, which leaves the six that the request must carry.
  await enter(' 123 456', 'Verify');

  expect(sent('verifyChangedUserEmail')).toEqual([{ input: { ...CHANGE.input, passcode: '123456' } }]);
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
  expect(toasts()).toMatchObject([{ text: 'Your email has been updated.' }]);
  expect(await screen.findByTestId('account-screen-header-user-email')).toHaveTextContent('new@example.com');
  expect(setEmail.mock.calls).toEqual([['new@example.com']]);
});

test('an address that the server holds by now has been changed, though the answer was lost', async () => {
  const answers: NonNullable<RenderOptions['answers']> = {
    // The user changes while the request is being handled, and the answer then holds null in place
    // of a result. The app can learn of the success just by reading the user again. The capitals
    // in the stored address show that the comparison with the requested one ignores case.
    verifyChangedUserEmail() {
      answers.fetchUser = { user: { ...TEST_USER, email: 'New@Example.com' } };
      return { verifyChangedUserEmail: null };
    },
  };
  const { route, toasts } = await openVerification(answers);
  await enter('123456', 'Verify');
  expect(toasts()).toMatchObject([{ text: 'Your email has been updated.' }]);
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
});

test.each(['Verify', 'Re-send email'])(
  '"%s" finds out that an address was changed while the line was down',
  async (press) => {
    const answers: NonNullable<RenderOptions['answers']> = {
      verifyChangedUserEmail: FAILS,
      fetchUser: FAILS,
    };
    const { route, toasts } = await openVerification(answers);
    await enter('123456', 'Verify');
    expect(screen.getByText(NOT_VERIFIED)).toBeOnTheScreen();

    // By now the account has the new address, so the server refuses both requests: the passcode
    // with a plain failure, the re-send because the address is unchanged. For the user either
    // refusal means that the change went through, and must end as a success.
    answers.fetchUser = { user: { ...TEST_USER, email: ADDRESSES.newEmail } };
    answers.verifyChangedUserEmail = { verifyChangedUserEmail: { success: false } };
    answers[SEND] = { changeUserEmail: { success: false, errorCode: 'EMAIL_IS_UNCHANGED' } };
    // The re-send button counts down from 60 seconds and has the plain name that the test looks
    // for just after that. Verify needs no wait, but shares the steps.
    await passTime(60_000);
    fireEvent.press(screen.getByRole('button', { name: press }));
    await passTime(100);
    expect(toasts()).toMatchObject([{ text: 'Your email has been updated.' }]);
    expect(route()?.name).toBe(SCREEN.ACCOUNT);
  },
);

// Stored enquiry details that hold the old address of the account lose it, so that a form is not
// filled in with an address the user has given up. A different address was the user's own choice
// and stays. The phone number is kept in both cases.
test.each([
  ['ada@example.com', ''],
  ['work@example.com', 'work@example.com'],
])('of an enquiry sent from %s, "%s" is still remembered', async (email, remembered) => {
  await openVerification({ verifyChangedUserEmail: { verifyChangedUserEmail: { success: true } } });
  setItem('lead-form-values_7', { email, phone: '07700 900123' });
  await enter('123456', 'Verify');
  expect(getItem('lead-form-values_7')).toEqual({ email: remembered, phone: '07700 900123' });
});

test('another passcode goes to the new address too, and only one that was sent starts the wait again', async () => {
  const answers = { [SEND]: FAILS };
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const { sent } = await openVerification(answers);
  // The countdown runs from the opening of the screen, since a passcode has already been sent by
  // then.
  expect(screen.getByText('Re-send email (60s)')).toBeDisabled();
  await passTime(60_000);

  fireEvent.press(screen.getByText('Re-send email'));
  await screen.findByText(NOT_SENT);
  answers[SEND] = { changeUserEmail: { success: true } };
  // The failed send did not start the countdown again, so the button can be pressed without
  // another wait. The success then has to clear the failure message as well.
  fireEvent.press(screen.getByText('Re-send email'));
  await screen.findByText('Re-send email (60s)');
  expect(screen.queryByText(NOT_SENT)).toBeNull();
  expect(sent(SEND).at(-1)).toEqual(CHANGE);
  // Two sends but one announcement, as the failed one must not tell a screen reader that an email
  // is on its way.
  expect(announce.mock.calls).toEqual([['Email sent']]);
});
