import sharp from 'sharp';

import { drawPicture } from './draw-picture';
import { parsePictureName } from './picture-name';

/** Larger photos stay drawings, which bounds the work that one request can ask for. */
const MAX_SIDE = 2048;

/** At some 100 KB each. */
const MAX_KEPT = 800;

const kept = new Map<string, Promise<Buffer>>();

/**
 * A photo's drawing as the JPEG that the real picture service would send; null for anything but a photo.
 * Browsers lay out an SVG on their main thread, so a list of drawings would stutter where the product does not.
 */
export function encodePhoto(name: string, width?: number, height?: number): Promise<Buffer> | null {
  if (parsePictureName(name)?.kind !== 'photo' || Math.max(width ?? 0, height ?? 0) > MAX_SIDE) return null;

  const key = `${width}/${height}/${name}`;
  const photo =
    kept.get(key) ??
    sharp(Buffer.from(drawPicture(name, width, height) ?? ''))
      .jpeg({ quality: 88, chromaSubsampling: '4:4:4' })
      .toBuffer();
  kept.set(key, photo);

  const [oldest] = kept.keys();
  if (oldest && kept.size > MAX_KEPT) kept.delete(oldest);
  return photo;
}
