import { act } from '@testing-library/react-native';

import { navigate, SCREEN } from '@/navigation';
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
