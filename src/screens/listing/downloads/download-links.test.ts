import { IMAGE_CDN_URL } from '@/config';

import { getAdditionalLinks, getEPC } from './download-links';

const FILE = {
  __typename: 'Media',
  caption: null,
  type: null,
  filename: null,
  url: null,
  original: 'a.pdf',
} as const;

test('a document is named by its caption, else by its kind, and needs an address', () => {
  const links = getAdditionalLinks([
    { ...FILE, caption: 'Lease', type: 'hip', original: 'lease.pdf' },
    { ...FILE, type: 'hip', original: 'report.pdf' },
    { ...FILE, type: 'constructor' },
    { ...FILE, caption: 'Lost', original: null },
    { __typename: 'AdditionalLink', label: '', href: 'b.pdf' },
    { __typename: 'AdditionalLink', label: 'Brochure', href: 'c.pdf' },
    { __typename: 'AdditionalLink', label: 'Lost', href: null },
  ]);

  expect(links).toMatchObject([
    { label: 'Lease', url: 'lease.pdf' },
    { label: 'Home report', url: 'report.pdf' },
    { label: 'Document', url: 'a.pdf' },
    { label: 'Document', url: 'b.pdf' },
    { label: 'Brochure', url: 'c.pdf' },
  ]);
});

test.each([
  [
    'pictures win',
    [{ ...FILE, filename: 'c.png' }],
    [{ type: 'image', url: `${IMAGE_CDN_URL}/u/480/360/c.png` }],
  ],
  ['even those without a file', [FILE], []],
  ['without pictures the PDF shows', [], [{ type: 'link', url: 'a.pdf' }]],
])('the certificate: %s', (_case, image, rows) => {
  expect(getEPC({ __typename: 'EnergyPerformanceCertificate', image, pdf: [FILE] })).toMatchObject(rows);
});
