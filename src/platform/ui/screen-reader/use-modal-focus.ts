import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On Android, `leadReaderIntoSheet` takes TalkBack to the text that heads the view. */
export function useModalFocus(_ref: RefObject<View | null>) {}
