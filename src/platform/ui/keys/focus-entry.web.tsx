/** In a browser, `useModalFocus` moves the focus. */
export const FocusEntry = () => null;
