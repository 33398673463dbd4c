import { useState } from 'react';

import { Button } from '@/design-system/button';
import { Dialog } from '@/design-system/dialog';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { copyText } from '@/platform/system/clipboard';
import { findAnonymousId } from '@/services/analytics';
import { logger } from '@/utils/logger';

const TITLE = 'Rudderstack Anonymous ID';

const FILL = { flex: 1 };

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
    <Dialog testID="anonymous-id-modal" aria-label={TITLE} onClose={onClose}>
      <Column gap="S400" padding="S500">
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
            style={FILL}
            onPress={copy}
          >
            {isCopied ? 'Copied!' : 'Copy'}
          </Button>
          <Button
            testID="anonymous-id-modal-close-button"
            variant="outlined"
            accessibilityLabel="Close modal"
            style={FILL}
            onPress={onClose}
          >
            Close
          </Button>
        </Row>
      </Column>
    </Dialog>
  );
}
