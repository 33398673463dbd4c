import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { getDevicePosition } from '.';

jest.mock('expo-location');

test('a phone that finds no position, as indoors, is given up on after 15 seconds', async () => {
  jest.useFakeTimers();
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
  jest.mocked(getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  const giveUp = jest.fn();
  getDevicePosition().catch(giveUp);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(giveUp).toHaveBeenCalledTimes(1);
});
