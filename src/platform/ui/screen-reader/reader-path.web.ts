/** In a browser, `ScreenFocus` moves the focus, and a screen reader follows it. */
export const nameScreen = () => undefined;
export const notePress = () => {};
export const noteTabPress = () => {};
export const takePlaceOfPressed = () => undefined;
export const noteRoutes = () => {};
export const leadReaderToScreen = () => {};
export const leadReaderOutOfSheet = () => {};
