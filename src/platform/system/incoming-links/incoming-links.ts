import { Linking } from 'react-native';

/** Android names a link that has reached the running app as the one that opened its window, too. */
let hasReachedWindow = false;

/** Null when that link has already reached a listener. */
export async function getLaunchingLink(): Promise<string | null> {
  const url = await Linking.getInitialURL();
  return hasReachedWindow ? null : url;
}

/** Listens for links that arrive while the app's window is open, until the returned function is called. */
export function onIncomingLink(listener: (url: string) => void): () => void {
  hasReachedWindow = false;
  const subscription = Linking.addEventListener('url', ({ url }) => {
    hasReachedWindow = true;
    listener(url);
  });
  return () => subscription.remove();
}
