import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { isDeepEqual } from '@/utils/equal';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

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
const ticked = () => LABELS.filter((name) => screen.queryByRole('checkbox', { name, checked: true }));
const agreeSlowly = () => delay(300).then(() => ({ updateUserConsents: true }));

const consents = (...list: [id: number, agreed: boolean][]) => ({
  input: { consents: list.map(([id, agreed]) => ({ id, agreed })), isLegacyConsents: false },
});

beforeEach(() => jest.useFakeTimers());

test('a burst of changes is saved in order, each of them once, and is confirmed once', async () => {
  const { sent, toasts } = await open({
    user: { emailPreferences },
    answers: { updateUserConsents: agreeSlowly },
  });
  tick('Quarvo news');
  expect(screen.getByText(WARNING)).toBeOnTheScreen();
  await passTime(100);
  tick('New homes offers');
  tick('Partner offers');
  await passTime(100);
  expect(sent('updateUserConsents')).toHaveLength(1);
  await passTime(2000);

  expect(sent('updateUserConsents')).toEqual([consents([18, false]), consents([19, true], [20, true])]);
  expect(ticked()).toEqual(['New homes offers', 'Partner offers']);
  expect(toasts()).toMatchObject([{ heading: 'Update successful' }]);
});

test.each([
  ['fails', FAILS],
  ['is refused', { updateUserConsents: false }],
])('when a save %s the boxes go back to the last one that was stored', async (_, answer) => {
  const answers: RenderOptions['answers'] = { updateUserConsents: { updateUserConsents: true } };
  const { sent, toasts } = await open({ user: { emailPreferences }, answers });
  tick('Partner offers');
  await passTime(2000);
  answers.updateUserConsents = answer;
  fireEvent.press(screen.getByText('Unsubscribe from all of the above'));
  await passTime(2000);

  expect(sent('updateUserConsents')).toEqual([
    consents([20, true]),
    consents([18, false], [19, false], [20, false]),
  ]);
  expect(ticked()).toEqual(['Quarvo news', 'Partner offers']);
  expect(toasts().at(-1)).toMatchObject({ heading: 'Update not successful' });
});

test.each([
  ['another box does not hide', 'Quarvo news', 'Update not successful'],
  ['the same box settles', 'Partner offers', 'Update successful'],
])('after a refusal %s, when it is stored at once', async (_, next, heading) => {
  let refused = consents([20, true]);
  const answers: RenderOptions['answers'] = {
    updateUserConsents: (sent) => delay(50).then(() => ({ updateUserConsents: !isDeepEqual(sent, refused) })),
  };
  const { toasts } = await open({ user: { emailPreferences }, answers });
  tick('New homes offers');
  await passTime(10);
  tick('Partner offers');
  await passTime(300);
  refused = consents();
  tick(next);
  await passTime(3000);
  expect(toasts()).toMatchObject([{ heading }]);
});

test.each([
  ['has failed', FAILS],
  ['has not answered', HANGS],
])('a user query that %s offers no boxes and sends nobody to sign in', async (_, fetchUser) => {
  const answers = { fetchUser };
  const { route } = await open({ user: {}, answers });
  await passTime(500);
  expect(route()?.name).toBe(SCREEN.MARKETING_PREFERENCES_SETTINGS);
  expect(screen.queryByRole('checkbox')).toBeNull();

  await passTime(20_000);
  answers.fetchUser = { user: { ...TEST_USER, emailPreferences } };
  fireEvent.press(screen.getByText('Try again'));
  await passTime(100);
  expect(ticked()).toEqual(['Quarvo news']);
});

test('a user who is signed out is asked to sign in', async () => {
  const { route } = await open({});
  expect(route()).toMatchObject({
    name: SCREEN.AUTHENTICATION,
    params: { action: { type: 'navigate-to-account' } },
  });
});
