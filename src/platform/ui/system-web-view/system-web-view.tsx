import type * as CookieLibrary from '@preeternal/react-native-cookie-manager';
import { useEffect, useState, type Ref } from 'react';
import type * as Library from 'react-native-webview';

import { useLatest } from '@/utils/hooks';

type Props = Library.WebViewProps & { ref?: Ref<Library.WebView>; onMissing?: () => void };

/** The cookies lie in the system's web view, so their store can't be reached without one. */
async function isInstalled(): Promise<boolean> {
  const { default: cookies }: typeof CookieLibrary = require('@preeternal/react-native-cookie-manager');
  return cookies.flush().then(
    () => true,
    () => false,
  );
}

/**
 * Android's web view is an app of its own, which can be missing, switched off or being updated. Mounting the library's
 * view then crashes our app, so this one asks first.
 */
export function SystemWebView({ onMissing, ...props }: Props) {
  const [isReady, setIsReady] = useState(false);
  const latestOnMissing = useLatest(onMissing);

  useEffect(() => {
    let isMounted = true;
    void isInstalled().then((isThere) => {
      if (!isMounted) return;
      if (isThere) setIsReady(true);
      else latestOnMissing.current?.();
    });
    return () => {
      isMounted = false;
    };
  }, [latestOnMissing]);

  if (!isReady) return null;
  const { WebView }: typeof Library = require('react-native-webview');
  return <WebView {...props} />;
}
