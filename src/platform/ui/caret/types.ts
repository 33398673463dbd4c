import type { TextInputChangeEvent } from 'react-native';

/** Says whether the caret stands before the end of a field's text, right after it was changed. */
export type IsCaretInside = (event: TextInputChangeEvent) => boolean;
