/*
 * Runs the opt-out hook against a fake API to see when the box is offered, what an accepted form
 * stores, and what becomes of an opt-out that the server refuses. `openForm` fills the Apollo
 * cache and the fake server separately, so the phone and the server can disagree about the user. A
 * refused opt-out waits until `sendWaitingOptOuts` is called. Timers are fake, so a test moves on
 * through `passTime`.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import Toast from 'react-native-toast-message';

import { changeConsents, sendWaitingOptOuts } from '@/features/account/newsletter-consent';
import { USER } from '@/graphql';
import { client } from '@/services/network';
import { forgetUserValues, setItem, storage, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';
import { DOWN, sampleAnswer, sampleReply } from '@test/sample-answers';

import { useMarketingOptOut } from '.';

/**
 * Signed in, neither subscribed nor opted out: the user to whom the box is offered. The next three
 * each change one field.
 */
const ASKED = { loggedIn: true, userId: 7, emailPreferences: [], hasOptedOutOfFirstParty: false };
const OPTED_OUT = { ...ASKED, hasOptedOutOfFirstParty: true };
const SUBSCRIBED = { ...ASKED, emailPreferences: [{ name: 'email_newsletter', selected: true }] };
/**
 * Unlike an empty list, this leaves open whether the user has subscribed.
 */
const HALF_KNOWN = { ...ASKED, emailPreferences: DOWN };
const NOBODY = { loggedIn: false, userId: null };

const showToast = jest.spyOn(Toast, 'show');
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

/** A form, on a phone that knows the user as `known`, while the server holds `server.user`, or fails without one. */
async function openForm(known: object | undefined, held: object | undefined, refusals = 0) {
  if (known) client.writeQuery({ query: USER, data: sampleAnswer(USER, { user: known }) });
  // The handler reads this object at each request, so a test can change the user after the form
  // has opened.
  const server = { user: held, refusals };
  const stored: unknown[] = [];
  fakeApi(({ operationName, variables }) => {
    if (operationName === 'fetchUser') {
      return server.user
        ? jsonResponse(sampleReply(USER, { user: server.user }))
        : jsonResponse({}, { status: 500 });
    }
    // Refused writes are recorded too, so the length of `stored` counts attempts.
    stored.push([operationName, (variables.input as { consents: unknown[] }).consents[0]]);
    // Compares before it subtracts: with 2 refusals the answers are false, false, then true.
    return jsonResponse({ data: { [operationName]: server.refusals-- <= 0 } });
  });

  const { result } = renderHook(useMarketingOptOut, { wrapper });
  await passTime(10);

  /** The form goes on its way. Returns a function to call once it has been accepted. */
  function submit() {
    // Taken when the form is submitted, not when it is accepted, so a later tick has to reach a
    // function from an earlier render.
    const { storeChoice } = result.current;
    return async () => {
      // `void` keeps `act` from waiting for the promise; the time passed next lets it go on.
      await act(async () => void storeChoice('ada@example.com'));
      await passTime(10);
    };
  }
  return {
    server,
    stored,
    isOffered: () => result.current.isOffered,
    tick: () => act(() => result.current.checkbox.onValueChange?.(true)),
    submit,
    send: () => submit()(),
  };
}

beforeEach(async () => {
  jest.useFakeTimers();
  showToast.mockClear();
  storage.clearAll();
  await client.clearStore();
  // Comes after `clearAll`, which would wipe the token.
  setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
});

const consent = (agreed: boolean) => ['updateUserConsents', { id: 22, agreed }];

// The columns are the server's user at opening and at acceptance, whether the box is offered, and
// what is stored. The phone knows ASKED in every row, so its own copy is not enough for an offer.
// Unticked counts as consent only where the server still confirms ASKED at the end.
test.each([
  ['nothing has changed', ASKED, ASKED, true, [consent(true)]],
  ['the user opted out elsewhere before it opened', OPTED_OUT, OPTED_OUT, false, []],
  ['the user opted out elsewhere while it was open', ASKED, OPTED_OUT, true, []],
  ['the user subscribed elsewhere while it was open', ASKED, SUBSCRIBED, true, []],
  ['the server could not be asked as it opened', undefined, ASKED, false, []],
  ['the server can no longer be asked', ASKED, undefined, true, []],
  ['the server can no longer say who has subscribed', ASKED, HALF_KNOWN, true, []],
])('an empty box, when %s', async (_, atFirst, later, isOffered, stored) => {
  const form = await openForm(ASKED, atFirst);
  expect(form.isOffered()).toBe(isOffered);

  form.server.user = later;
  await form.send();
  expect(form.stored).toEqual(stored);
});

test('an empty box is no consent for somebody who has declined elsewhere in the app meanwhile', async () => {
  const form = await openForm(ASKED, ASKED);
  // The fake server goes on answering ASKED after this write, so its answer alone would turn the
  // empty box into consent.
  await act(() => changeConsents([{ id: 22, agreed: false }]).catch(() => {}));
  await form.send();
  expect(form.stored).toEqual([consent(false)]);
});

test.each([
  ['subscriber', SUBSCRIBED],
  ['user of whom nothing is known', undefined],
])('a %s is not asked while the server cannot say who has subscribed', async (_, known) => {
  const form = await openForm(known, HALF_KNOWN);
  expect(form.isOffered()).toBe(false);
});

// The tick comes after the submit, and counts even when the server cannot be asked.
test.each([ASKED, OPTED_OUT, undefined])('a box always counts, also ticked late (%#)', async (later) => {
  const form = await openForm(ASKED, ASKED);
  const accept = form.submit();
  form.tick();
  form.server.user = later;
  await accept();
  expect(form.stored).toEqual([consent(false)]);
});

test.each([
  ['signed in', ASKED, 'updateUserConsents'],
  ['signed out', NOBODY, 'updateUnregisteredUserConsents'],
])(
  'an opt-out that is refused is told and reported, and sent on a later occasion: %s',
  async (_, user, operation) => {
    // A spy on the shared logger keeps the calls of the row before, hence the clearing.
    const info = jest.spyOn(logger, 'info').mockClear();
    const capture = jest.spyOn(logger, 'captureException').mockClear();
    const form = await openForm(user, user, 2);
    form.tick();
    await form.send();
    // The first refusal is not told yet: the toast comes only after the second attempt has failed
    // as well.
    expect([form.stored.length, showToast.mock.calls.length]).toEqual([1, 0]);

    await passTime(5000);
    expect(form.stored).toHaveLength(2);
    expect(showToast.mock.calls).toMatchObject([[{ text1: 'We couldn’t store your marketing choice yet' }]]);
    expect(capture.mock.calls.map(([, context]) => context)).toEqual([
      { operation, kind: 'refused' },
      { operation, kind: 'refused' },
    ]);
    expect(info.mock.calls.flat()).not.toContainEqual(expect.stringContaining('successfully'));

    // This form has a server without refusals and a new `stored` list.
    const next = await openForm(user, user);
    expect(next.isOffered()).toBe(false);
    await next.send();
    expect(next.stored).toEqual([]);
    // Two occasions but one write: once accepted, the opt-out no longer waits.
    for (let occasion = 0; occasion < 2; occasion++) await act(sendWaitingOptOuts);
    expect(next.stored).toEqual([[operation, { id: 22, agreed: false }]]);
  },
);

// The opt-out was made by user 7, and is sent only if the server says that 7 is signed in and not
// subscribed. An unknown subscription holds it back; another failing field does not.
test.each([
  ['has signed in again', ASKED, [consent(false)]],
  ['has subscribed since', SUBSCRIBED, []],
  ['may have subscribed since', HALF_KNOWN, []],
  ['has another field that fails', { ...ASKED, nextBestAction: DOWN }, [consent(false)]],
  ['has left', NOBODY, []],
  ['has left to somebody else', { ...ASKED, userId: 8 }, []],
])('a late opt-out is sent for nobody else: the user %s', async (_, now, stored) => {
  const form = await openForm(ASKED, ASKED, 2);
  form.tick();
  await form.send();
  await passTime(5000);

  const later = await openForm(NOBODY, now);
  await act(sendWaitingOptOuts);
  expect(later.stored).toEqual(stored);
});

test.each([
  ['their own account', 7, []],
  ['the account of somebody else', 8, [consent(false)]],
])('an opt-out that waits outlives every account but its own: deleted is %s', async (_, userId, stored) => {
  const form = await openForm(ASKED, ASKED, 2);
  form.tick();
  await form.send();
  await passTime(5000);
  // Forgetting user 7 drops the waiting opt-out, forgetting user 8 leaves it.
  forgetUserValues({ deletedUserId: userId });

  const later = await openForm(ASKED, ASKED);
  await act(sendWaitingOptOuts);
  expect(later.stored).toEqual(stored);
});
