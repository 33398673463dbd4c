import { act, screen } from '@testing-library/react-native';

import { navigate, SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { pressBack } from '@test/press-back';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

import { signInFirst } from '.';

const IN = { user: TEST_USER };
const OUT = { user: { ...TEST_USER, loggedIn: false } };
const HERE = SCREEN.FORGOT_PASSWORD_SCREEN;
const ELSEWHERE = SCREEN.LEGAL_SCREEN;

type Case = {
  /** What the server says when it is asked. Without it, start-up has learnt who the user is. */
  fetchUser?: NonNullable<RenderOptions['answers']>[string];
  user?: object;
  /** The user goes to another screen while the server thinks. */
  leaves?: boolean;
  does: string[];
  endsOn: string;
  toasts?: number;
};

test.each<[string, Case]>([
  ['a user', { user: {}, does: ['run', 'show'], endsOn: HERE }],
  ['a stranger', { does: [], endsOn: SCREEN.AUTHENTICATION }],
  ['one who turns out to be a user', { fetchUser: IN, does: ['run', 'show'], endsOn: HERE }],
  ['one who turns out to be a stranger', { fetchUser: OUT, does: [], endsOn: SCREEN.AUTHENTICATION }],
  ['one whom the server cannot name', { fetchUser: FAILS, does: [], endsOn: HERE, toasts: 1 }],
  ['a user who has moved on', { fetchUser: IN, leaves: true, does: ['run'], endsOn: ELSEWHERE }],
  ['a stranger who has moved on', { fetchUser: OUT, leaves: true, does: [], endsOn: ELSEWHERE }],
])('%s', async (_who, { fetchUser, user, leaves, does, endsOn, toasts = 0 }) => {
  // Nobody knows the user until the press has asked.
  const answers: RenderOptions['answers'] = fetchUser && { fetchUser: FAILS };
  const app = await renderScreen(HERE, undefined, { user, answers });
  if (answers && fetchUser) answers.fetchUser = fetchUser;

  const done: string[] = [];
  await act(async () => {
    const errand = signInFirst({
      action: { type: 'navigate-to-account' },
      run: () => done.push('run'),
      show: () => done.push('show'),
    });
    if (leaves) navigate(ELSEWHERE, { path: 'terms' });
    await errand;
  });

  expect(done).toEqual(does);
  expect(app.route()?.name).toBe(endsOn);
  expect(app.toasts()).toHaveLength(toasts);
});

describe('while the server thinks', () => {
  const isCovered = () => screen.queryByTestId('loading-overlay') !== null;
  const ANSWER_MS = 5000;
  const done: string[] = [];
  const press = (name: string, opensSomething = false) =>
    void signInFirst({
      action: { type: 'navigate-to-account' },
      run: () => done.push(name),
      show: opensSomething ? () => done.push(`${name} opens`) : undefined,
    });

  async function open() {
    jest.useFakeTimers();
    done.length = 0;
    const answers: RenderOptions['answers'] = { fetchUser: FAILS };
    const app = await renderScreen(HERE, undefined, { answers });
    answers.fetchUser = () => delay(ANSWER_MS).then(() => IN);
    return app;
  }

  test('a spinner covers the screen after a moment, until it has answered', async () => {
    await open();
    press('save');
    await passTime(400);
    expect(isCovered()).toBe(false);
    await passTime(200);
    expect(isCovered()).toBe(true);

    await passTime(ANSWER_MS);
    expect([isCovered(), ...done]).toEqual([false, 'save']);
  });

  test('Back drops the press, and another one can follow at once', async () => {
    const { toasts } = await open();
    press('first', true);
    await passTime(600);
    await pressBack();
    expect(isCovered()).toBe(false);
    press('second', true);
    await passTime(600);
    expect(isCovered()).toBe(true);

    await passTime(ANSWER_MS);
    expect([isCovered(), ...done]).toEqual([false, 'second', 'second opens']);
    expect(toasts()).toEqual([]);
  });

  test('what a press is about to open is not lost to the next one', async () => {
    await open();
    press('first', true);
    await act(async () => press('second', true));
    expect(isCovered()).toBe(true);

    await passTime(ANSWER_MS);
    expect(done).toEqual(['first', 'first opens']);
  });
});
