import type { TextProps } from 'react-native';

/** Breaks a text into lines of like length, so that no word is left alone on the last. */
export const BALANCED_LINES: Pick<TextProps, 'style' | 'textBreakStrategy'> = {
  textBreakStrategy: 'balanced',
};
