export { SheetBackdrop } from './sheet-backdrop';
export { SheetHost } from './sheet-host';
