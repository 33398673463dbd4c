import { useState } from 'react';
import { Modal, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ERROR_MESSAGE, MOBILE_RECAPTCHA_URL } from '@/config';
import { Button, ButtonVariants } from '@/design-system/button';
import { EmptyState } from '@/design-system/empty-state';
import { Row } from '@/design-system/layout';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';
import { useBack } from '@/platform/system/back-button';
import { WebView, type PageMessage } from '@/platform/ui/web-view';
import { tryParseURL } from '@/utils/url';

const SOURCE = { uri: MOBILE_RECAPTCHA_URL, headers: { 'X-Mobile-Client': 'true' } };
const ORIGIN = new URL(MOBILE_RECAPTCHA_URL).origin;

const isOwnPage = (url = '') => tryParseURL(url)?.origin === ORIGIN;

type Props = { onToken: (token: string) => void; onClose: () => void };

export function VerificationWindow({ onToken, onClose }: Props) {
  const [page, setPage] = useState<'loading' | 'ready' | 'failed'>('loading');
  useBack(true, onClose);

  function receive({ url, data }: PageMessage) {
    if (data && isOwnPage(url)) onToken(data);
  }

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      aria-label="reCAPTCHA"
      onRequestClose={onClose}
    >
      <View style={styles.backdrop}>
        {/* Takes a browser's focus before "Close" can, where a second Enter would discard the report. */}
        <View tabIndex={-1} style={styles.panel}>
          <Row align="center" justify="space-between">
            <Row align="center" gap="S200" paddingHorizontal="S400">
              {page === 'loading' && (
                <>
                  <LoadingSpinner color={({ colors }) => colors.brandPrimary} />
                  <Text fontGroup="fork">Loading reCAPTCHA…</Text>
                </>
              )}
            </Row>
            <Button variant={ButtonVariants.UNFILLED} accessibilityLabel="Close reCAPTCHA" onPress={onClose}>
              Close
            </Button>
          </Row>
          {page === 'failed' ? (
            // Closing throws the report away, so a page that did not load needs another way on.
            <EmptyState
              compact
              hero={ERROR_MESSAGE.SOMETHING_WENT_WRONG}
              cta={{ text: 'Try again', action: () => setPage('loading') }}
              style={styles.failure}
            />
          ) : (
            <WebView
              testID="recaptcha-web-view"
              accessibilityLabel="reCAPTCHA check"
              source={SOURCE}
              isPrivate
              shouldLoad={isOwnPage}
              onMessage={receive}
              onLoad={() => setPage((current) => (current === 'failed' ? current : 'ready'))}
              onError={() => setPage('failed')}
            />
          )}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.S400,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {
    width: '100%',
    maxWidth: sizes.inputMaxWidth,
    height: sizes.XXL100,
    maxHeight: '80%',
    overflow: 'hidden',
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  failure: { flex: 1, justifyContent: 'center', gap: space.S400, padding: space.S400 },
}));
