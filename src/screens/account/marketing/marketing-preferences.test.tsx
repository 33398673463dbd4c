/*
 * Tests the marketing preferences screen against a fake server, from the press on a box to the
 * request, the ticks and the toast. Most cases use `keeping`, which stores what it agrees to, so
 * that a later user query returns the saved state. Time is faked and moves through `passTime`,
 * which is how the tests place presses before, during and after a save.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack, SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { isDeepEqual } from '@/utils/equal';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

/**
 * Deliberately untidy: the last newsletter entry has no boolean and is skipped, so the `true`
 * before it holds. `by_post` belongs to no box, and the null entry must do no harm. The screen
 * thus starts with only 'Quarvo news' ticked.
 */
const emailPreferences = [
  { name: 'email_newsletter', selected: false },
  { name: 'email_newsletter', selected: true },
  { name: 'email_newsletter', selected: null },
  { name: 'by_post', selected: true },
  null,
];
const LABELS = ['Quarvo news', 'New homes offers', 'Partner offers'];
const WARNING = /^You are currently unsubscribed/;

const open = (options: RenderOptions) =>
  renderScreen(SCREEN.MARKETING_PREFERENCES_SETTINGS, undefined, options);
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * Gives the ticked labels in the order of `LABELS`, not in the order of the presses.
 */
const ticked = () => LABELS.filter((name) => screen.queryByRole('checkbox', { name, checked: true }));
/**
 * Answers after 300 ms, which leaves time to press other boxes while a save is under way.
 */
const agreeSlowly = () => delay(300).then(() => AGREED);

/**
 * Builds the variables expected for one request, from pairs of consent id and answer.
 */
const consents = (...list: [id: number, agreed: boolean][]) => ({
  input: { consents: list.map(([id, agreed]) => ({ id, agreed })), isLegacyConsents: false },
});

/**
 * Ordered by consent id, starting at 18: id 19 finds `NAMES[1]`, the new homes offers.
 */
const NAMES = ['email_newsletter', 'email_new_homes_offers', 'email_offers'];
const AGREED = { updateUserConsents: true };

/** A server that stores what `answer` agrees to. */
function keeping(answer: (variables: Record<string, unknown>) => object | Promise<object>) {
  // The list is copied because saves are pushed onto it; otherwise one test's choices would leak
  // into the next.
  const user = { ...TEST_USER, emailPreferences: [...emailPreferences] };
  return {
    fetchUser: () => ({ user }),
    updateUserConsents: async (variables: Record<string, unknown>) => {
      const reply = await answer(variables);
      const { input } = variables as ReturnType<typeof consents>;
      const stored = input.consents.map(({ id, agreed }) => ({ name: NAMES[id - 18]!, selected: agreed }));
      // Only full agreement is stored. The new entries go at the end, where they override earlier
      // ones of the same name.
      if (isDeepEqual(reply, AGREED)) user.emailPreferences.push(...stored);
      return reply;
    },
  } satisfies RenderOptions['answers'];
}

beforeEach(() => jest.useFakeTimers());

test('a burst of changes is saved in order, and is confirmed once', async () => {
  const { sent, toasts } = await open({ user: { emailPreferences }, answers: keeping(agreeSlowly) });
  expect(screen.queryByText(WARNING)).toBeNull();
  tick('Quarvo news');
  expect(screen.getByText(WARNING)).toBeOnTheScreen();
  await passTime(100);
  tick('New homes offers');
  tick('Partner offers');
  await passTime(100);
  // At 200 ms the first save still has 100 ms to go, so the two later presses wait unsent,
  // although their boxes already show them.
  expect(sent('updateUserConsents')).toHaveLength(1);
  expect(ticked()).toEqual(['New homes offers', 'Partner offers']);
  await passTime(2000);

  // Each press stays a request of its own, in the order of pressing, yet a single toast covers all
  // three.
  expect(sent('updateUserConsents')).toEqual([
    consents([18, false]),
    consents([19, true]),
    consents([20, true]),
  ]);
  expect(ticked()).toEqual(['New homes offers', 'Partner offers']);
  expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
});

test('the boxes move once, for the first warning, and the next press counts at once', async () => {
  const { sent } = await open({ user: { emailPreferences }, answers: keeping(() => AGREED) });
  // Presses at a given height on the page. The taps follow each other with no time between them,
  // just as the warning pushes the boxes down.
  const tap = (name: string, pageY: number) =>
    fireEvent.press(screen.getByRole('checkbox', { name }), { nativeEvent: { pageX: 9, pageY } });
  // Also finds the warning while it is hidden, which tells whether its room is still kept.
  const hasRoom = () => screen.queryByText(WARNING, { includeHiddenElements: true }) !== null;
  expect(hasRoom()).toBe(false);

  tap('Quarvo news', 300);
  expect(screen.getByText(WARNING)).toBeOnTheScreen();
  tap('New homes offers', 500);
  tap('Partner offers', 600);
  await passTime(500);
  expect(ticked()).toEqual(['New homes offers', 'Partner offers']);
  // The warning is gone for the user, but its room is still there.
  expect([screen.queryByText(WARNING), hasRoom()]).toEqual([null, true]);
  expect(sent('updateUserConsents')).toHaveLength(3);
});

test.each([
  ['fails', FAILS],
  ['is refused', { updateUserConsents: false }],
])('when a save %s the boxes go back to the last one that was stored', async (_, answer) => {
  const answers: RenderOptions['answers'] = keeping(() => AGREED);
  const { sent, toasts } = await open({ user: { emailPreferences }, answers });
  tick('Partner offers');
  await passTime(2000);
  // The answers object is changed after the screen has opened, so the first save succeeds and only
  // the next one meets the failure.
  answers.updateUserConsents = answer;
  fireEvent.press(screen.getByText('Unsubscribe from all of the above'));
  await passTime(2000);

  expect(sent('updateUserConsents')).toEqual([
    consents([20, true]),
    consents([18, false], [19, false], [20, false]),
  ]);
  // 'Partner offers' was stored before the failure and stays ticked; the failed unsubscribing
  // leaves no trace.
  expect(ticked()).toEqual(['Quarvo news', 'Partner offers']);
  expect(toasts().at(-1)).toMatchObject({ heading: 'Update not successful' });
});

// The second press comes about 250 ms after the refusal. Success on another box doesn't make up
// for the refused one, so the failure is told; success on the same box replaces it. Either way
// there is one toast.
test.each([
  ['another box', 'Quarvo news', 'Update not successful'],
  ['the same box', 'Partner offers', 'Update successful'],
])(
  'after a refusal %s that is stored at once has the last word on itself alone',
  async (_, next, heading) => {
    let isRefusing = true;
    const answers = keeping(() => delay(50).then(() => ({ updateUserConsents: !isRefusing })));
    const { toasts } = await open({ user: { emailPreferences }, answers });
    tick('Partner offers');
    await passTime(300);
    isRefusing = false;
    tick(next);
    await passTime(3000);
    expect(toasts()).toMatchObject([{ heading }]);
  },
);

test('a box whose answer was lost shows what is stored, and is no failure', async () => {
  const { fetchUser, updateUserConsents } = keeping(() => AGREED);
  // The server stores the choice but answers null, so only the user query can tell that the save
  // worked.
  const lose = async (variables: Record<string, unknown>) => {
    await updateUserConsents(variables);
    return { updateUserConsents: null };
  };
  const { toasts } = await open({
    user: { emailPreferences },
    answers: { fetchUser, updateUserConsents: lose },
  });
  tick('Partner offers');
  await passTime(2000);
  expect(ticked()).toEqual(['Quarvo news', 'Partner offers']);
  expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
});

// The first save is dropped and answered with null after 8 seconds, and each later user query
// takes 9. The box is pressed back after 3 seconds, while the first save is still open, and the
// last press has to win.
test('a box that is pressed back while the line is slow and loses answers ends as it was pressed last', async () => {
  const { fetchUser, updateUserConsents } = keeping(() => AGREED);
  let isSlow = false;
  let isLost = true;
  const { toasts } = await open({
    user: { emailPreferences },
    answers: {
      fetchUser: () => delay(isSlow ? 9000 : 0).then(fetchUser),
      updateUserConsents: async (variables) => {
        const answer = isLost ? { updateUserConsents: null } : await updateUserConsents(variables);
        isLost = false;
        return delay(8000).then(() => answer);
      },
    },
  });
  // Set only after opening, so that the first user query is quick and the boxes are there to
  // press.
  isSlow = true;
  tick('Partner offers');
  await passTime(3000);
  tick('Partner offers');
  await passTime(60_000);
  expect(ticked()).toEqual(['Quarvo news']);
  expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
});

// The screen is left 100 ms after the press, so the failure has to be told without it.
test('whoever leaves within a second still hears of a failure', async () => {
  const { toasts } = await open({ user: { emailPreferences }, answers: { updateUserConsents: FAILS } });
  tick('Quarvo news');
  await passTime(100);
  act(goBack);
  await passTime(3000);
  expect(toasts()).toMatchObject([{ heading: 'Update not successful' }]);
});

test('a choice still being saved at a sign-out is neither shown to the next user nor waited for', async () => {
  await open({ user: { emailPreferences }, answers: { updateUserConsents: HANGS } });
  tick('Partner offers');
  expect(ticked()).toEqual(['Quarvo news', 'Partner offers']);

  // A second user with the same stored preferences. The first user's save never settles, so the
  // success toast below can only come if the new choice doesn't queue behind it.
  const user = { userId: 8, emailPreferences };
  const { toasts } = await open({ user, answers: keeping(() => AGREED) });
  expect(ticked()).toEqual(['Quarvo news']);
  tick('New homes offers');
  await passTime(2000);
  expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
});

test('a field of the user that fails keeps no choice from being stored and shown', async () => {
  const { fetchUser, updateUserConsents } = keeping(() => AGREED);
  // One field of the answer fails while the preferences arrive, and the boxes must still work from
  // what is there.
  const halfUser = () => ({ user: { ...fetchUser().user, nextBestAction: DOWN } });
  await open({ user: {}, answers: { fetchUser: halfUser, updateUserConsents } });
  await passTime(500);
  tick('Partner offers');
  await passTime(2000);
  expect(ticked()).toEqual(['Quarvo news', 'Partner offers']);
});

test.each([
  ['has failed', FAILS],
  ['has not answered', HANGS],
  ['has not brought them', { user: { ...TEST_USER, emailPreferences: DOWN } }],
])('a user query that %s offers no boxes and sends nobody to sign in', async (_, fetchUser) => {
  // Kept in a variable so that the answer can be replaced before the retry.
  const answers = { fetchUser };
  const { route } = await open({ user: {}, answers });
  await passTime(500);
  expect(route()?.name).toBe(SCREEN.MARKETING_PREFERENCES_SETTINGS);
  expect(screen.queryByRole('checkbox')).toBeNull();

  // Long enough for the query that never answers to end in the retry message as well; the press on
  // 'Try again' needs it.
  await passTime(20_000);
  answers.fetchUser = { user: { ...TEST_USER, emailPreferences } };
  fireEvent.press(screen.getByText('Try again'));
  await passTime(100);
  expect(ticked()).toEqual(['Quarvo news']);
});

test('a user who is signed out is asked to sign in', async () => {
  // Without a `user` option the screen opens signed out, and the route shows where that leads.
  const { route } = await open({});
  expect(route()).toMatchObject({
    name: SCREEN.AUTHENTICATION,
    params: { action: { type: 'navigate-to-account' } },
  });
});
