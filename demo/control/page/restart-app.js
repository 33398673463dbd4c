const channel = new BroadcastChannel('quarvo-demo');

/** The app reads its account, theme, flags and settings when it starts, so every open one starts again. */
export const restartApp = () => channel.postMessage('restart');
