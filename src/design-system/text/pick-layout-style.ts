import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

const LAYOUT_KEY =
  /^(flex(Grow|Shrink|Basis)?|alignSelf|(min|max)?(width|height)|margin\w*|position|top|bottom|left|right|zIndex)$/i;

/** The part of a text's style that places it among its siblings. */
export function pickLayoutStyle(style: StyleProp<TextStyle>): ViewStyle {
  const layout: Record<string, unknown> = {};

  for (const part of ([style] as unknown[]).flat(Infinity)) {
    if (!part) continue;
    // In the browser a style sheet's values are not enumerable.
    for (const key of Object.getOwnPropertyNames(part)) {
      if (LAYOUT_KEY.test(key)) layout[key] = (part as Record<string, unknown>)[key];
    }
  }
  return layout;
}
