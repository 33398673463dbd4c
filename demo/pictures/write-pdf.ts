/*
 * Builds a one-page PDF as one string and turns it into bytes at the end. `writePdf` composes the
 * drawing commands, wraps them in numbered objects that refer to each other, then records where
 * each object starts.
 */
import sharp from 'sharp';

import { drawPicture } from './draw-picture';

export interface PdfPage {
  heading: string;
  /** The name of a picture, which follows the heading. */
  picture?: string;
  /** Each has to fit the page's width. */
  lines: string[];
}

/**
 * The same 3:2 shape as the 495 by 330 box on the page, so nothing is stretched.
 */
const PICTURE = { width: 1200, height: 800 };

/** The built-in font knows little more than Latin-1. */
const literal = (text: string) => `(${text.replace(/[\\()]/g, '\\$&').replace(/[^\x20-\xff]/g, "'")})`;

const stream = (entries: string, data: string) =>
  `<< ${entries} /Length ${data.length} >>\nstream\n${data}\nendstream`;

async function imageObject(name: string) {
  const drawing = Buffer.from(drawPicture(name, PICTURE.width, PICTURE.height) ?? '');
  const jpeg = await sharp(drawing).flatten({ background: '#ffffff' }).jpeg({ quality: 88 }).toBuffer();
  return stream(
    `/Subtype /Image /Width ${PICTURE.width} /Height ${PICTURE.height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode`,
    jpeg.toString('latin1'),
  );
}

/** One A4 page. Everything is kept as Latin-1 text, so that a length is also a count of bytes. */
export async function writePdf({ heading, picture, lines }: PdfPage): Promise<Buffer> {
  // The `'` operator moves down a line before it draws: below a picture the first line sits at
  // 375, not 395.
  const content = [
    `BT /Font 20 Tf 50 770 Td ${literal(heading)} Tj ET`,
    picture ? 'q 495 0 0 330 50 410 cm /Picture Do Q' : '',
    `BT /Font 12 Tf 20 TL 50 ${picture ? 395 : 750} Td ${lines.map((line) => `${literal(line)} '`).join(' ')} ET`,
  ];
  const resources = `/Font << /Font 5 0 R >> ${picture ? '/XObject << /Picture 6 0 R >>' : ''}`;
  // An object's number is its index plus one, and references such as `5 0 R` rely on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << ${resources} >> >>`,
    stream('', content.join('\n')),
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...(picture ? [await imageObject(picture)] : []),
  ];

  let file = '%PDF-1.4\n';
  let offsets = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    // Measured before the object is appended: the header has 9 bytes, so the first entry is
    // 0000000009.
    offsets += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  // The table directly follows `file`, so this length is its start.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + offsets + trailer, 'latin1');
}
