import type { IsCaretInside } from './types';

export const isCaretInside: IsCaretInside = ({ target }) => {
  const { selectionEnd, value } = target as unknown as HTMLInputElement;
  return selectionEnd !== null && selectionEnd < value.length;
};
