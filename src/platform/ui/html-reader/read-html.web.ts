import type { HtmlListener, ReadHtml } from './types';

function visit(node: Node, listener: HtmlListener): void {
  if (node instanceof Text) {
    listener.onText(node.data);
  } else if (node instanceof Element && !(node instanceof HTMLFormElement)) {
    listener.onOpen?.(node.localName, node.getAttribute('href') ?? undefined);
    node.childNodes.forEach((child) => visit(child, listener));
    listener.onClose?.(node.localName);
  }
}

/**
 * The browser's own parser spares the first script a table of two thousand character names. A template's
 * content belongs to no window, so its scripts never run and its pictures are never fetched.
 * Forms are passed over, because a field named "childNodes" would take the place of that member.
 */
export const readHtml: ReadHtml = (html, listener) => {
  const template = document.createElement('template');
  template.innerHTML = html;
  template.content.childNodes.forEach((node) => visit(node, listener));
};
