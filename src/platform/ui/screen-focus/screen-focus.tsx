/** On Android, `leadReaderToScreen` takes TalkBack to a new screen, and back. */
export const ScreenFocus = (_props: { isInStack: boolean }) => null;
