import { Image } from 'expo-image';

import type { PictureProps } from './types';

const FILL = { position: 'absolute', inset: 0 } as const;

/** Fills its parent, and is decoration: the parent carries the label. */
export function Picture(props: PictureProps) {
  return <Image {...props} alt="" aria-hidden style={FILL} />;
}

export const prefetchPicture = (uri: string): Promise<unknown> => Image.prefetch(uri, 'disk');
