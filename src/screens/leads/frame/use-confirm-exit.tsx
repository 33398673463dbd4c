import { useState } from 'react';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { ModalSheet } from '@/design-system/modal-sheet';
import { Text } from '@/design-system/text';
import { leadReaderIntoSheet } from '@/platform/ui/screen-reader';

const CONFIRM_EXIT_TEST_IDS = {
  component: 'confirm-exit-bottom-sheet',
  confirm: 'confirm-exit-bottom-sheet-confirm',
  dismiss: 'confirm-exit-bottom-sheet-dismiss',
} as const;

const SHEET_HEIGHT = { phone: 25, tablet: 15 };

const UNFINISHED_QUESTIONS = {
  title: "Are you sure you want to leave without showing you're a serious buyer?",
  cancelText: "Show I'm a serious buyer",
};

/** Asks before `exit` runs. The screen draws the sheet after its content. */
export function useConfirmExit(exit: () => void, { title, cancelText } = UNFINISHED_QUESTIONS) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function confirm() {
    close();
    exit();
  }

  const confirmExitBottomSheet = (
    <ModalSheet
      testID={CONFIRM_EXIT_TEST_IDS.component}
      accessibilityLabel={title}
      height={SHEET_HEIGHT}
      isOpen={isOpen}
      onClose={close}
    >
      <Column gap="S400">
        <Text ref={leadReaderIntoSheet}>{title}</Text>
        <Column gap="S200">
          <Button testID={CONFIRM_EXIT_TEST_IDS.confirm} onPress={confirm}>
            Exit anyway
          </Button>
          <Button testID={CONFIRM_EXIT_TEST_IDS.dismiss} variant="outlined" onPress={close}>
            {cancelText}
          </Button>
        </Column>
      </Column>
    </ModalSheet>
  );

  return { confirmExitBottomSheet, onClosePress: () => setIsOpen(true) };
}
