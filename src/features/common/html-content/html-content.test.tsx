import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { decodeHtmlEntities } from './decode-html-entities';
import { HtmlContent } from './html-content';
import { toTextBlocks } from './text-blocks';

/** One line for a block, with *bold* and _italic_ runs and lists indented. */
const sketch = (html: string) =>
  toTextBlocks(html).map(({ runs, depth, marker }) => {
    const words = runs.map(({ text, isBold, isItalic }) =>
      isBold ? `*${text}*` : isItalic ? `_${text}_` : text,
    );
    return '>'.repeat(depth) + (marker ? `${marker} ` : '') + words.join('');
  });

test.each([
  ['plain text', 'Tom &amp; Jerry&#8217;s, 2 < 3', ['Tom & Jerry’s, 2 < 3']],
  ['white space', '<p>\n  A <b> big </b> <em>barn</em> </p>\n<p>&nbsp;</p>', ['A *big *_barn_']],
  ['rows of breaks', '<br>One<br> two<br><br><br><br>three<br>', ['One\ntwo\n\nthree']],
  ['unclosed tags', '<h2>Garden</h2><p>Lawn<p><b>Shed', ['*Garden*', 'Lawn', '*Shed*']],
  ['lists', '<ol><li><p>A</p><ul><li>B</ul><li>C</ol>D', ['>1. A', '>>• B', '>2. C', 'D']],
  ['tables', '<table><tr><td>Hall</td><td>3m</td></tr><tr><td>Loft</td></tr></table>', ['Hall 3m', 'Loft']],
  ['code', 'a<script>run()</script><style>p{}</style><img src=x onerror=run()><!-- note -->b', ['ab']],
  ['endless nesting', `${'<div><i>'.repeat(10_000)}deep`, ['_deep_']],
])('reads %s', (_name, html, expected) => {
  expect(sketch(html)).toEqual(expected);
});

test('only web, mail and phone addresses become links', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const refused = ['javascript:run()', 'intent://pay', '/relative'].map((href) => `<a href="${href}">No</a>`);
  render(
    <HtmlContent htmlContent={`${refused.join('')}<a href="https://example.com/?a=1&amp;b=2">Yes</a>`} />,
  );

  fireEvent.press(screen.getByRole('link'));

  expect(open.mock.calls).toEqual([['https://example.com/?a=1&b=2']]);
});

test('decoding plain text keeps what looks like a tag', () => {
  expect(decodeHtmlEntities('Kitchen &amp; diner <new> &pound;5')).toBe('Kitchen & diner <new> £5');
});
