import { Image } from 'expo-image';

import type { PictureProps } from './types';

const FILL = { position: 'absolute', inset: 0 } as const;

// Android's loader sends no Accept of its own, and a server may then answer with a drawing, not a photo.
const headers = { Accept: 'image/*' };

/** Fills its parent, and is decoration: the parent carries the label. */
export function Picture({ source, ...props }: PictureProps) {
  const uri = typeof source === 'object' ? source?.uri : source;
  return (
    <Image
      {...props}
      source={typeof uri === 'string' ? { uri, headers } : source}
      alt=""
      aria-hidden
      style={FILL}
    />
  );
}

/** Answers whether the picture has come. Never rejects. */
export const prefetchPicture = (uri: string): Promise<boolean> =>
  Image.prefetch(uri, { cachePolicy: 'disk', headers }).catch(() => false);

export const clearPictureCache = (): Promise<unknown> => Image.clearDiskCache();
