export { decodeHtmlEntities } from './decode-html-entities';
export { HtmlContent } from './html-content';
