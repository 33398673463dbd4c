export { ModalSheet } from './modal-sheet';
export type { ModalSheetProps } from './types';
