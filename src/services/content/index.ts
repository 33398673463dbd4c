export { gspFactory } from './gsp-factory';
export { renderRichText, type RichTextNode, type RichTextOptions } from './render-rich-text';
