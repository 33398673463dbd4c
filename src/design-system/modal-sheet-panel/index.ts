export { ModalSheetPanel } from './modal-sheet-panel';
