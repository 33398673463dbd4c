import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { notify, ToastNotification } from '.';

jest.useFakeTimers();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

it('shows the newest toast alone, for three seconds', async () => {
  render(<ToastNotification />);
  expect(screen.queryByTestId('toast-notification')).toBeNull();

  act(() => notify({ type: 'success', heading: 'Search saved' }));
  await pass(2000);
  act(() => notify({ type: 'error', heading: 'Something went wrong' }));
  expect(screen.queryByText('Search saved')).toBeNull();

  await pass(2900);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();

  await pass(100);
  await pass(500);
  expect(screen.queryByTestId('toast-notification')).toBeNull();
});

it('warns of blocked notifications in its own words, until it is closed', async () => {
  render(<ToastNotification />);
  await act(async () => notify({ type: 'warnNotificationDisabled', heading: 'Ignored' }));
  expect(screen.getByText("Looks like that didn't work")).toBeOnTheScreen();
  expect(screen.queryByText('Ignored')).toBeNull();

  fireEvent.press(screen.getByLabelText('Close'));
  await pass(500);
  expect(screen.queryByText('Go to device settings')).toBeNull();
});
