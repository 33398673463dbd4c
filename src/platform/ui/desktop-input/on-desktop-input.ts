import type { OnDesktopInput } from './types';

/** On Android a finger focuses nothing but text fields. A wheel scrolls like a switch, which the drawer's lists answer. */
export const onDesktopInput: OnDesktopInput = ({ onKeyboardFocus }) => ({
  onFocus: () => onKeyboardFocus?.(),
});
