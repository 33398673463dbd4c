import { IMAGE_CDN_URL } from '@/config';

export type ImageQuality = 'thumbnail' | 'preview' | 'lightbox';
type WindowSize = { width: number; scale: number };

type MediaItem = { filename?: string | null };

/** The stored size that suits the window, as its part of the address. Only the smallest ones lack "u/". */
function getRendition(quality: ImageQuality, { width, scale }: WindowSize): string {
  switch (quality) {
    case 'thumbnail':
      if (scale >= 3) return 'u/1062/765';
      return scale >= 2 ? 'u/708/510' : '354/255';
    case 'preview':
      return width >= 1024 || (width >= 768 && scale >= 2) || (width >= 430 && scale >= 3)
        ? 'u/1024/768'
        : '645/430';
    case 'lightbox':
      if (width >= 1024) return 'u/2400/1800';
      if (width >= 768) return 'u/1600/1200';
      return width >= 430 || scale >= 3 ? 'u/1024/768' : 'u/768/576';
    default:
      return 'u/645/430';
  }
}

export function getMobileImageURIWithQuality(
  filename: string,
  dimensions: WindowSize,
  quality: ImageQuality = 'preview',
): string {
  return `${IMAGE_CDN_URL}/${getRendition(quality, dimensions)}/${filename}`;
}

export function getMobileImageURI(
  filename: string,
  { dimensions, isThumbnail }: { dimensions: WindowSize; isThumbnail?: boolean },
): string {
  return getMobileImageURIWithQuality(filename, dimensions, isThumbnail ? 'thumbnail' : 'preview');
}

/** For answers that give a photo's name, or its whole address. */
export const toPhotoAddress = (photo: string, rendition: string) =>
  photo.startsWith('http') ? photo : `${IMAGE_CDN_URL}/${rendition}/${photo}`;

/** The preview addresses of those items that have a file name. */
export function mediaToUri(media: readonly MediaItem[] | null | undefined, dimensions: WindowSize): string[] {
  return (media ?? []).flatMap(({ filename }) =>
    filename ? [getMobileImageURI(filename, { dimensions })] : [],
  );
}

const CARD_RENDITION = /\/(645\/430|u\/1024\/768)\/(?=[^/]+$)/;

/** The smallest stored size of one of our own pictures, for frames a third of a card wide. */
export function toSmallImageURI(uri: string): string {
  return uri.startsWith(IMAGE_CDN_URL) ? uri.replace(CARD_RENDITION, '/354/255/') : uri;
}
