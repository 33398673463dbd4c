import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { useLatest } from '@/utils/hooks';

import { connectFrame } from './connect-frame';
import type { WebViewProps } from './types';

const FILL = { flex: 1, width: '100%', minHeight: 0, border: 0, background: 'Canvas' };

// All that a page needs, except for navigating the app's own window.
const SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads allow-modals';

/** A frame. Only pages of the app's own origin get the bridge, the start script and the link filter. */
export function WebView({ ref, source, accessibilityLabel, testID, ...handlers }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const connection = useRef<ReturnType<typeof connectFrame>>(null);
  const latestHandlers = useLatest(handlers);
  const uri = 'uri' in source ? source.uri : undefined;

  useLayoutEffect(() => {
    if (frame.current) connection.current = connectFrame(frame.current, latestHandlers);
    return () => connection.current?.disconnect();
  }, [latestHandlers, uri]);

  useImperativeHandle(ref, () => ({
    // A page of another origin has no document to reach, and is left as it is.
    reload: () => frame.current?.contentDocument?.location.reload(),
    stopLoading: () => frame.current?.contentDocument?.defaultView?.stop(),
    goBack: () => connection.current?.goBack() ?? false,
  }));

  return (
    <iframe
      // A new `src` on the same frame would add an entry to the browser's history.
      key={uri}
      ref={frame}
      src={uri}
      srcDoc={'html' in source ? source.html : undefined}
      title={accessibilityLabel}
      data-testid={testID}
      sandbox={SANDBOX}
      allow="autoplay; fullscreen"
      style={FILL}
    />
  );
}
