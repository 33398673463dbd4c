import { useRef } from 'react';
import { View } from 'react-native';
import type { WebView } from 'react-native-webview';

import { SystemWebView } from '@/platform/ui/system-web-view';

import type { WebDataEraserProps } from './types';

const HIDDEN = { position: 'absolute', width: 1, height: 1, opacity: 0 } as const;

/** Android lets only a page of the same origin reach its storage, so this one plays that page. */
const ERASING_PAGE = `<script>
  const each = (list, erase) => list.then((items) => Promise.all(items.map(erase)));
  Promise.allSettled([
    (async () => localStorage.clear())(),
    (async () => each(indexedDB.databases(), ({ name }) => indexedDB.deleteDatabase(name)))(),
    (async () => each(caches.keys(), (name) => caches.delete(name)))(),
    (async () => each(navigator.serviceWorker.getRegistrations(), (worker) => worker.unregister()))(),
  ]).then(() => ReactNativeWebView.postMessage('erased'));
</script>`;

/**
 * Empties the cache of all web pages, and the storage of one site's, without a request. Draws nothing, and does nothing
 * where there is no web view.
 */
export function WebDataEraser({ origin, onErased }: WebDataEraserProps) {
  const view = useRef<WebView>(null);

  function finish() {
    view.current?.clearCache?.(true);
    onErased();
  }

  return (
    <View aria-hidden pointerEvents="none" style={HIDDEN}>
      <SystemWebView ref={view} source={{ html: ERASING_PAGE, baseUrl: origin }} onMessage={finish} />
    </View>
  );
}
