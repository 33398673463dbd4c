/*
 * Holds the sample material that the stories share: a logging handler, two photo addresses, a
 * block of text and a decorator. Calling action only builds the handler; the log line is written
 * when the component calls it, and the arguments it passes are dropped.
 */
import type { PropsWithChildren } from 'react';

import { IMAGE_CDN_URL } from '@/config';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { logger } from '@/utils/logger';

/** A handler that says in the log that it was called. */
export const action = (name: string) => () => logger.info(`Catalogue: ${name}`);

export const SMALL_PHOTO = `${IMAGE_CDN_URL}/645/430/front_cottage_3.jpg`;
export const LARGE_PHOTO = `${IMAGE_CDN_URL}/1024/768/living-room_cottage_3.jpg`;

/**
 * A single element used in many places, which React allows because elements are never changed.
 */
export const FILLER = (
  <Text>
    Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et
    dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex
    ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu
    fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt
    mollit anim id est laborum
  </Text>
);

/** Keeps a preview at its own width. */
export function AtStart({ children }: PropsWithChildren) {
  // Children of a flex column stretch to its width by default; flex-start turns that off.
  return <Column align="flex-start">{children}</Column>;
}
