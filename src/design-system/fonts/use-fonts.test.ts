import { renderHook } from '@testing-library/react-native';
import { useFonts as useFontFiles } from 'expo-font';

import { logger } from '@/utils/logger';

import { useFonts } from './use-fonts';

jest.mock('expo-font', () => ({ useFonts: jest.fn() }));

test('a font that fails is reported and does not hold the app back', () => {
  const report = jest.spyOn(logger, 'captureException');
  const error = new Error('unreadable');

  jest.mocked(useFontFiles).mockReturnValue([false, null]);
  const { result, rerender } = renderHook(useFonts);
  expect(result.current).toBe(false);

  jest.mocked(useFontFiles).mockReturnValue([false, error]);
  rerender({});
  expect(result.current).toBe(true);
  expect(report).toHaveBeenCalledWith(error);
});
