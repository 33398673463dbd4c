import { Parser } from 'htmlparser2';

import type { ReadHtml } from './types';

export const readHtml: ReadHtml = (html, { onOpen, onClose, onText }) => {
  new Parser({
    onopentag: (tag, attributes) => onOpen?.(tag, attributes.href),
    onclosetag: (tag) => onClose?.(tag),
    ontext: onText,
  }).end(html);
};
