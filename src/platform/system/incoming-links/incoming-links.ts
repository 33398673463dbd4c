import { Linking } from 'react-native';

export function getLaunchingLink(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** Listens for links that arrive while the app runs, until the returned function is called. */
export function onIncomingLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
