import { renderHook } from '@testing-library/react-native';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance } from 'react-native';
import { UnistylesRuntime } from 'react-native-unistyles';

import { storage, StorageKeys } from '@/storage';

import { getThemeConfig, getUserPreferredTheme, setThemeConfig } from './theme-config';
import { useThemeController } from './theme-controller';
import { useSetTheme } from './use-set-theme';

let mockFlag = 'control';
jest.mock('@/services/flags', () => ({ AmplitudeFlag: {}, useIsFlagOn: () => mockFlag === 'on' }));
jest.mock('expo-system-ui', () => ({
  setBackgroundColorAsync: jest.fn(() => Promise.reject(new Error('gone'))),
}));

const setTheme = jest.spyOn(UnistylesRuntime, 'setTheme');

function setDeviceScheme(colorScheme: 'light' | 'dark') {
  Object.assign(UnistylesRuntime, { colorScheme });
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(colorScheme);
}

beforeEach(() => {
  storage.remove(StorageKeys.THEME_SCHEME);
  setTheme.mockClear();
  setDeviceScheme('dark');
});

test.each([
  [undefined, 'light'],
  ['not json', 'light'],
  ['dark', 'light'],
  ['{"isEnabled":false,"preferredTheme":"dark"}', 'light'],
  ['{"isEnabled":true,"preferredTheme":"dark"}', 'dark'],
  ['{"isEnabled":true,"preferredTheme":"system"}', 'dark'],
  ['{"isEnabled":true,"preferredTheme":"sepia"}', 'light'],
])('with %s stored, a dark device starts %s', (stored, expected) => {
  if (stored) storage.set(StorageKeys.THEME_SCHEME, stored);
  expect(getUserPreferredTheme()).toBe(expected);
});

test('a bare theme name of an earlier version becomes a record', () => {
  storage.set(StorageKeys.THEME_SCHEME, 'dark');
  getThemeConfig();
  expect(storage.getString(StorageKeys.THEME_SCHEME)).toBe('{"isEnabled":false,"preferredTheme":"dark"}');
});

test.each([
  ['control', 'dark', 'light'],
  ['on', 'light', 'light'],
  ['on', 'dark', 'dark'],
] as const)('flag %s and preference %s give the %s theme', (flag, preferredTheme, expected) => {
  mockFlag = flag;
  setThemeConfig({ isEnabled: flag !== 'on', preferredTheme });
  renderHook(useThemeController);

  expect(setTheme).toHaveBeenLastCalledWith(expected);
  expect(getThemeConfig()).toEqual({ isEnabled: flag === 'on', preferredTheme });
});

test('"system" follows the device while the app runs', () => {
  mockFlag = 'on';
  setThemeConfig({ isEnabled: true, preferredTheme: 'system' });
  setDeviceScheme('light');
  const { rerender } = renderHook(useThemeController);
  setDeviceScheme('dark');
  rerender({});

  expect(setTheme.mock.calls).toEqual([['light'], ['dark']]);
  expect(setBackgroundColorAsync).toHaveBeenLastCalledWith('#1C1C1E');
});

test('a choice applies at once and is stored as it was chosen', () => {
  renderHook(useSetTheme).result.current('system');

  expect(setTheme).toHaveBeenLastCalledWith('dark');
  expect(getThemeConfig()).toEqual({ isEnabled: false, preferredTheme: 'system' });
});
