export { SheetHost } from './sheet-host';
export { SHEET_LOOK, SheetColumn } from './sheet-look';
