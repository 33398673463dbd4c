import { createListeners } from './listeners';

const listeners = createListeners();

/**
 * For a press that puts something else under the finger on the same screen: what has come there takes no
 * tap for a moment, or the second half of a double tap would press it unseen.
 */
export const guardSecondTap = listeners.notify;

export const onSecondTapGuard = listeners.subscribe;
