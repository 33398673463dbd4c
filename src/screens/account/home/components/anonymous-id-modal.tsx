import { useState } from 'react';
import { Modal, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { copyText } from '@/platform/system/clipboard';
import { findAnonymousId } from '@/services/analytics';
import { logger } from '@/utils/logger';

const TITLE = 'Rudderstack Anonymous ID';

export function AnonymousIdModal({ onClose }: { onClose: () => void }) {
  const id = findAnonymousId() ?? 'ID unavailable';
  const [isCopied, setIsCopied] = useState(false);

  function copy() {
    copyText(id).then(
      () => setIsCopied(true),
      (error) => logger.warning('Could not copy the anonymous id', { error }),
    );
  }

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      testID="anonymous-id-modal"
      aria-label={TITLE}
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={styles.backdrop}>
        <Column gap="S400" style={styles.card}>
          <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
            {TITLE}
          </Text>
          <Text selectable fontGroup="fork">
            {id}
          </Text>
          <Row gap="S300">
            <Button
              testID="anonymous-id-modal-copy-button"
              accessibilityLabel="Copy anonymous ID"
              style={styles.button}
              onPress={copy}
            >
              {isCopied ? 'Copied!' : 'Copy'}
            </Button>
            <Button
              testID="anonymous-id-modal-close-button"
              variant="outlined"
              accessibilityLabel="Close modal"
              style={styles.button}
              onPress={onClose}
            >
              Close
            </Button>
          </Row>
        </Column>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.S400,
    backgroundColor: colors.palette.purpleDarkA1,
  },
  card: {
    width: '100%',
    maxWidth: sizes.XL600,
    padding: space.S500,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  button: { flex: 1 },
}));
