import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { ERROR_MESSAGE, MOBILE_RECAPTCHA_URL } from '@/config';
import { Button } from '@/design-system/button';
import { Dialog } from '@/design-system/dialog';
import { Column, Row } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';
import { WebView, type PageMessage, type WebViewProblem } from '@/platform/ui/web-view';
import { useOnForeground } from '@/utils/hooks';
import { tryParseURL } from '@/utils/url';

const SOURCE = { uri: MOBILE_RECAPTCHA_URL, headers: { 'X-Mobile-Client': 'true' } };
const ORIGIN = new URL(MOBILE_RECAPTCHA_URL).origin;

const isOwnPage = (url = '') => tryParseURL(url)?.origin === ORIGIN;

type Props = { onToken: (token: string) => void; onClose: () => void };

export function VerificationWindow({ onToken, onClose }: Props) {
  const [page, setPage] = useState<'loading' | 'ready' | WebViewProblem>('loading');
  // The user may have turned the web view on.
  useOnForeground(() => setPage((current) => (current === 'no-web-view' ? 'loading' : current)));

  function receive({ url, data }: PageMessage) {
    if (data && isOwnPage(url)) onToken(data);
  }

  return (
    <Dialog aria-label="reCAPTCHA" onClose={onClose} style={styles.panel}>
      <Row align="center" justify="space-between">
        <Row align="center" gap="S200" paddingHorizontal="S400">
          {page === 'loading' && (
            <>
              <LoadingSpinner color={({ colors }) => colors.brandPrimary} />
              <Text fontGroup="fork">Loading reCAPTCHA…</Text>
            </>
          )}
        </Row>
        <Button variant="unfilled" accessibilityLabel="Close reCAPTCHA" onPress={onClose}>
          Close
        </Button>
      </Row>
      {page === 'failed' || page === 'no-web-view' ? (
        // Closing throws the report away, so a page that did not load needs another way on.
        <Column flex={1} justify="center">
          <LoadFailed
            message={page === 'no-web-view' ? ERROR_MESSAGE.NO_WEB_VIEW : undefined}
            onRetry={() => setPage('loading')}
          />
        </Column>
      ) : (
        <WebView
          testID="recaptcha-web-view"
          accessibilityLabel="reCAPTCHA check"
          source={SOURCE}
          isPrivate
          shouldLoad={isOwnPage}
          onMessage={receive}
          onLoad={() => setPage((current) => (current === 'loading' ? 'ready' : current))}
          onError={setPage}
        />
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create(({ sizes }) => ({
  panel: { height: sizes.XXL100, maxHeight: '80%' },
}));
