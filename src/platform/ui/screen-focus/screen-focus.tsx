/** Android moves the focus to a new screen, and back, by itself. */
export const ScreenFocus = (_props: { isInStack: boolean }) => null;
