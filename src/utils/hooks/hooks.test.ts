/*
 * Runs the hooks in a test renderer. The press tests count which calls reach the handler while an
 * earlier one is pending, and the last test feeds app states by hand to the listener that the hook
 * registered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useAppState, useSingleRun } from '.';

test('presses are dropped while one runs, and accepted again after it failed', async () => {
  const save = jest.fn().mockRejectedValue(new Error('offline'));
  const { result } = renderHook(() => useSingleRun(save));

  await act(async () => {
    // Both calls come before the first has settled, so the second is dropped. The awaited `act`
    // lets the rejection run its course, which frees the hook for the third.
    result.current('first');
    result.current('second');
  });
  await act(async () => result.current('third'));

  expect(save.mock.calls).toEqual([['first'], ['third']]);
});

test('a press for another subject counts at once, and then holds back its own kind', async () => {
  const pressed: string[] = [];
  const { result, rerender } = renderHook(
    (subject: string) => useSingleRun(() => pressed.push(subject) && new Promise(() => {}), subject),
    { initialProps: 'first' },
  );
  const press = () => void result.current();

  press();
  press();
  rerender('second');
  press();
  press();

  expect(pressed).toEqual(['first', 'second']);
});

test('leaving and returning are each reported once', () => {
  // Set before the hook mounts, since the effect takes its starting state from here: from any
  // other state, "inactive" would not count as leaving.
  AppState.currentState = 'active';
  const subscribe = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} });
  const calls: string[] = [];
  const { result } = renderHook(() =>
    useAppState({
      onChange: (state) => calls.push(state),
      onBackground: () => calls.push('left'),
      onForeground: () => calls.push('returned'),
    }),
  );

  const states: AppStateStatus[] = ['inactive', 'background', 'active'];
  for (const state of states) {
    act(() => subscribe.mock.lastCall?.[1](state));
    expect(result.current).toBe(state);
  }
  // "background" adds no second "left", because the state before it was already "inactive". On an
  // edge, the specific callback comes before `onChange`.
  expect(calls).toEqual(['left', 'inactive', 'background', 'returned', 'active']);
});
