import { lockAsync, unlockAsync } from 'expo-screen-orientation';
import { Dimensions } from 'react-native';

import { setupScreenOrientation } from '.';

let mockIsTablet: boolean;
jest.mock('@/platform/system/device', () => ({
  get IS_TABLET() {
    return mockIsTablet;
  },
}));

test.each([
  ['a tablet may always turn', true, 1024, 768, 'turns'],
  ['so may a small one, which an enlarged display makes a phone', false, 480, 804, 'turns'],
  ['a phone stays upright', false, 360, 640, 'is held'],
])('%s', async (_, isTablet, width, height, outcome) => {
  mockIsTablet = isTablet;
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  jest.clearAllMocks();
  await setupScreenOrientation();
  expect(unlockAsync).toHaveBeenCalledTimes(outcome === 'turns' ? 1 : 0);
  expect(lockAsync).toHaveBeenCalledTimes(outcome === 'turns' ? 0 : 1);
});
