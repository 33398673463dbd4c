export { readHtml } from './read-html';
export type { HtmlListener } from './types';
