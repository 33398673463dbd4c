import { lockAsync, unlockAsync } from 'expo-screen-orientation';

import { setupScreenOrientation } from '.';

jest.mock('@/platform/system/device', () => ({ IS_TABLET: true }));

test('a tablet may always turn', async () => {
  await setupScreenOrientation();
  expect(unlockAsync).toHaveBeenCalledTimes(1);
  expect(lockAsync).not.toHaveBeenCalled();
});
