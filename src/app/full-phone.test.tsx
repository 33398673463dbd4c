import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logger } from '@/utils/logger';
import { connectToDemo, press } from '@test/whole-app';

import { App } from './app';

jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    ...jest.requireActual('react-native-mmkv').createMMKV(),
    set(key: string) {
      throw new Error(`Failed to set value for key "${key}"!`);
    },
  }),
}));

connectToDemo();

test('a phone that refuses every write lets a person start, search and read', async () => {
  const report = jest.spyOn(logger, 'captureException').mockImplementation();
  render(<App />);

  await press('button', 'Accept all');
  await press('button', 'Skip');
  await press('button', 'Search e.g. Oxford or NW3');
  fireEvent.changeText(await screen.findByPlaceholderText('Search e.g. Oxford or NW3'), 'Oxf');
  await press('button', 'Oxford');
  await press('button', 'Search');

  const [summary] = await screen.findAllByRole('button', { name: /£.*Oxford/ });
  await act(async () => fireEvent.press(summary!));
  expect(await screen.findByTestId('listing-details-screen-listing-title')).toBeOnTheScreen();

  // Once for each store.
  const reported = report.mock.calls.map(([error]) => String(error));
  expect(reported.length).toBeGreaterThan(0);
  expect(reported.length).toBeLessThan(6);
  expect(reported.filter((error) => !error.includes('Failed to set value'))).toEqual([]);
});
