import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ERROR_MESSAGE } from '@/config';
import { EmptyState } from '@/design-system/empty-state';
import { openLink } from '@/design-system/link';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { WebView, type WebViewProblem, type WebViewProps } from '@/platform/ui/web-view';
import { useOnForeground } from '@/utils/hooks';

type Props = Omit<WebViewProps, 'source' | 'onLoad' | 'onError'> & {
  source: Extract<WebViewProps['source'], { uri: string }>;
  /** Shows the spinner and holds the first request back. */
  isWaiting: boolean;
};

/** A web view with a spinner until its first page is there, and a way on when a page fails. */
export function QuarvoWebView({ isWaiting, ...props }: Props) {
  const [status, setStatus] = useState<'loading' | 'shown' | WebViewProblem>('loading');
  // The user may have turned the web view on.
  useOnForeground(() => setStatus((current) => (current === 'no-web-view' ? 'loading' : current)));

  if (status === 'failed') {
    return (
      <View style={styles.cover}>
        <EmptyState
          hero="This page didn't load"
          body="Please check your signal or wi-fi."
          cta={{ text: 'Try again', action: () => setStatus('loading') }}
        />
      </View>
    );
  }

  if (status === 'no-web-view') {
    return (
      <View style={styles.cover}>
        <EmptyState
          hero="This page can’t be shown here"
          body={ERROR_MESSAGE.NO_WEB_VIEW}
          cta={{
            text: 'Open in browser',
            startIcon: 'externalLink',
            action: () => openLink(props.source.uri),
          }}
        />
      </View>
    );
  }

  return (
    <>
      {!isWaiting && (
        <WebView
          {...props}
          // Android reports its own error page as loaded too.
          onLoad={() => setStatus((current) => (current === 'loading' ? 'shown' : current))}
          onError={setStatus}
        />
      )}
      {status === 'loading' && (
        <View style={styles.cover}>
          <LoadingSpinner size="large" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
