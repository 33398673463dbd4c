const channel = new BroadcastChannel('quarvo-demo');

/**
 * The app reads its account, theme, flags and settings when it starts, so every open one starts again: on the
 * screen that it shows, or at the address.
 */
export const restartApp = (address = null) => channel.postMessage(address);
