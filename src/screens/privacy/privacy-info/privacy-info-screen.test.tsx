import { act, fireEvent, screen } from '@testing-library/react-native';

import { reset, SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

jest.useFakeTimers();

const ANSWER_MS = 3000;

test.each([
  ['is over and has failed', FAILS, 100, SCREEN.MY_HOME_ONBOARDING],
  ['still runs', () => delay(ANSWER_MS).then(() => ({ user: TEST_USER })), ANSWER_MS, SCREEN.SEARCH_HOME],
])('"Accept all" asks for no user itself when the question for them %s', async (_, fetchUser, ms, route) => {
  const answers: RenderOptions['answers'] = { fetchUser };
  const app = await renderScreen(SCREEN.FEEDBACK, undefined, { answers });
  // As start-up asks it: with nothing below.
  act(() => reset({ name: SCREEN.PRIVACY }));
  await passTime(100);
  const asked = app.sent('fetchUser').length;
  answers.fetchUser = HANGS;

  fireEvent.press(screen.getByRole('button', { name: 'Accept all' }));
  await passTime(ms);
  expect(app.route()?.name).toBe(route);
  expect(app.sent('fetchUser')).toHaveLength(asked);
});
