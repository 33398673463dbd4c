import type { IsCaretInside } from './types';

/** React Native sends it without declaring it. A text that the phone fills in comes without a caret, at -1. */
type Change = { text: string; selection?: { end: number } };

export const isCaretInside: IsCaretInside = ({ nativeEvent }) => {
  const { text, selection }: Change = nativeEvent;
  const caret = selection?.end ?? -1;
  return caret >= 0 && caret < text.length;
};
