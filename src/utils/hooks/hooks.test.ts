import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useAppState, useOnForeground, useSingleRun } from '.';

test('presses are dropped while one runs, and accepted again after it failed', async () => {
  const save = jest.fn().mockRejectedValue(new Error('offline'));
  const { result } = renderHook(() => useSingleRun(save));

  await Promise.all([result.current('first'), result.current('second')]);
  await result.current('third');

  expect(save.mock.calls).toEqual([['first'], ['third']]);
});

test('the state is followed, and a return to the foreground reported once', () => {
  AppState.currentState = 'active';
  const subscribe = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} });
  const onForeground = jest.fn();
  const { result } = renderHook(() => {
    useOnForeground(onForeground);
    return useAppState();
  });

  const states: [AppStateStatus, number][] = [
    ['inactive', 0],
    ['background', 0],
    ['active', 1],
    ['active', 1],
  ];
  for (const [state, returns] of states) {
    act(() => subscribe.mock.calls.forEach(([, listener]) => listener(state)));
    expect(result.current).toBe(state);
    expect(onForeground).toHaveBeenCalledTimes(returns);
  }
});
