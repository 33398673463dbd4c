import type { TextProps } from 'react-native';

export const BALANCED_LINES: Pick<TextProps, 'style' | 'textBreakStrategy'> = {
  style: { textWrapStyle: 'balance' } as object,
};
