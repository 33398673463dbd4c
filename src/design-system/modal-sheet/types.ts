import type { ReactNode } from 'react';

export type ModalSheetProps = {
  isOpen: boolean;
  /** The user wants to leave: by the close button, system back, the backdrop or a drag down. */
  onClose: () => void;
  /** The share of the window's height that the sheet takes, in percent. Taller contents get more. */
  height?: { phone: number; tablet: number };
  /** Adds a drag handle, and a lower stop at the content's own height. */
  canShrink?: boolean;
  testID?: string;
  children: ReactNode;
} & (
  | { /** Heads the sheet, beside a close button. */ title: string; accessibilityLabel?: never }
  | { /** Names a sheet that has no header. */ accessibilityLabel: string; title?: never }
);
