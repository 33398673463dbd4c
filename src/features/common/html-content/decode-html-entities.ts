import { readHtml } from '@/platform/ui/html-reader';

/** For plain text that may hold references such as "&amp;". An angle bracket in it is no tag, and stays. */
export function decodeHtmlEntities(text: string): string {
  if (!text.includes('&')) return text;

  let decoded = '';
  readHtml(text.replaceAll('<', '&lt;'), {
    onText(part) {
      decoded += part;
    },
  });
  return decoded;
}
