import { useState } from 'react';

import type { ModalSheetPanel } from '@/design-system/modal-sheet-panel';
import { notify } from '@/design-system/toast';
import { explainLoadFailure, useLateModule } from '@/utils/late-modules';

import type { ModalSheetProps } from './types';

declare module '@/utils/late-modules' {
  interface LateModules {
    ModalSheetPanel: typeof ModalSheetPanel;
  }
}

/**
 * A sheet that belongs to one screen and lies over all of it, header and tab bar included. Its contents
 * stand in a padded column, keep the screen's contexts, and scroll when the window is too low for them.
 */
export function ModalSheet(props: ModalSheetProps) {
  // It stays until it has slid away.
  const [isShown, setIsShown] = useState(false);
  if (props.isOpen && !isShown) setIsShown(true);
  return isShown ? <LatePanel {...props} onGone={() => setIsShown(false)} /> : null;
}

/** The sheet library is large, and most visits never open a sheet. */
function LatePanel(props: ModalSheetProps & { onGone: () => void }) {
  const Panel = useLateModule('ModalSheetPanel', (error) => {
    notify({ type: 'error', heading: 'Something went wrong', text: explainLoadFailure(error) });
    props.onClose();
    props.onGone();
  });
  return Panel ? <Panel {...props} /> : null;
}
