import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';

import { usePaging } from './use-paging';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

test('a page that failed is asked for once more each time the list comes back into view', async () => {
  const loadNextPage = jest.fn().mockRejectedValue(new Error('offline'));
  const pages = { held: [], loading: false, hasNextPage: true, loadNextPage };
  jest.mocked(useIsFocused).mockReturnValue(true);
  const { result, rerender } = renderHook(() => usePaging(pages));
  const show = (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    return act(async () => rerender({}));
  };

  await show(false);
  await show(true);
  expect(loadNextPage).not.toHaveBeenCalled();

  await act(async () => result.current.onEndReached?.());
  await show(true);
  expect(loadNextPage).toHaveBeenCalledTimes(1);

  await show(false);
  expect(loadNextPage).toHaveBeenCalledTimes(1);
  await show(true);
  await show(true);
  expect(loadNextPage).toHaveBeenCalledTimes(2);
});
