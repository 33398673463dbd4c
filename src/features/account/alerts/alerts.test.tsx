import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';

import { Text } from '@/design-system/text';
import { passTime } from '@test/pass-time';

import { NotificationToggles, useDebouncedNotify } from '.';

test('a burst of triggers raises the latest toast once, also once its screen has gone', async () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const { result, rerender, unmount } = renderHook(
    (heading: string) => useDebouncedNotify({ type: 'success', heading }),
    { initialProps: 'First' },
  );
  result.current();
  await passTime(600);
  result.current();
  rerender('Second');
  await passTime(999);
  expect(show).not.toHaveBeenCalled();

  await passTime(1);
  result.current();
  unmount();
  await passTime(2000);
  expect(show.mock.calls).toMatchObject([[{ text1: 'Second' }], [{ text1: 'Second' }]]);
});

test('each row of switches has its own state, action and hint', () => {
  const [onPush, onEmail] = [jest.fn(), jest.fn()];
  render(
    <NotificationToggles
      notifications={[
        {
          type: 'push',
          label: 'Push',
          value: false,
          disabled: true,
          onToggle: onPush,
          hintComponent: <Text>Blocked</Text>,
        },
        { type: 'email', label: 'Email', value: true, onToggle: onEmail },
      ]}
    />,
  );
  fireEvent.press(screen.getByText('Push'));
  fireEvent.press(screen.getByText('Email'));

  expect([onPush.mock.calls, onEmail.mock.calls]).toEqual([[], [[]]]);
  expect(screen.getByRole('switch', { name: 'Push' })).toBeDisabled();
  expect(screen.getByRole('switch', { name: 'Email' })).toBeChecked();
  expect(screen.getByText('Blocked')).toBeOnTheScreen();
});
