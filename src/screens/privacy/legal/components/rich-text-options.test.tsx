import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { fonts, italicFonts } from '@/design-system/tokens';
import { openExternalLink } from '@/platform/system/external-link';
import { renderRichText, type RichTextNode } from '@/services/content';

import { CONTENTFUL_RICH_TEXT_OPTIONS } from './rich-text-options';

jest.mock('@/platform/system/external-link');

const node = (nodeType: string, ...content: RichTextNode[]): RichTextNode => ({ nodeType, content });
const text = (value: string, ...marks: string[]): RichTextNode => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({ type })),
});
const draw = (block: RichTextNode) =>
  render(<>{renderRichText(node('document', block), CONTENTFUL_RICH_TEXT_OPTIONS)}</>);

test('a header cell shows all of its text in the header type', () => {
  draw(node('table-header-cell', node('paragraph', text('Why', 'bold'), text(' we use it'))));

  expect(screen.getByText('Why we use it')).toHaveStyle({ fontSize: 16, fontFamily: fonts.bodySemiBold });
});

test('a marked word keeps the type of its heading', async () => {
  draw(node('heading-1', text('Your '), text('rights', 'italic')));

  await waitFor(() =>
    expect(screen.getByText('rights')).toHaveStyle({ fontSize: 28, fontFamily: italicFonts.bodySemiBold }),
  );
});

test('the text of unknown nodes and marks stays readable', () => {
  draw(node('paragraph', node('entry-hyperlink', text('50 m')), text('2', 'superscript')));

  expect(screen.getByText('50 m2')).toBeOnTheScreen();
});

test.each([
  ['/terms/', `${QUARVO_WEBVIEW_BASE_URL}/terms/`],
  ['https://example.com/a', 'https://example.com/a'],
  ['mailto:privacy@example.com', 'mailto:privacy@example.com'],
])('a link to %s opens outside the app', (uri, url) => {
  jest.mocked(openExternalLink).mockResolvedValue(true);
  draw(node('paragraph', { ...node('hyperlink', text('here')), data: { uri } }));
  fireEvent.press(screen.getByRole('link'));

  expect(openExternalLink).toHaveBeenLastCalledWith({ type: 'url', url });
});
