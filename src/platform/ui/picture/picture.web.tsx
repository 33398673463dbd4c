import type { CSSProperties } from 'react';

import type { PictureProps } from './types';

const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

// The bundler gives the browser's built-in pictures an address too, never a number.
const addressOf = (source: PictureProps['source']) =>
  typeof source === 'object' ? source?.uri : typeof source === 'string' ? source : undefined;

/**
 * A bare image element. The image library's browser form draws each picture three times over and forces a
 * layout while it does, which a recycling list cannot afford.
 */
export function Picture({
  source,
  contentFit = 'cover',
  contentPosition,
  priority,
  blurRadius,
  transition,
  onLoad,
  onError,
}: PictureProps) {
  const address = addressOf(source);
  if (!address) return null;

  return (
    <img
      // An element that is given another address would show its old picture until the new one is there.
      key={address}
      src={address}
      alt=""
      draggable={false}
      fetchPriority={priority}
      style={{
        ...FILL,
        objectFit: contentFit,
        objectPosition:
          typeof contentPosition === 'object'
            ? `${contentPosition.left} ${contentPosition.top}`
            : contentPosition,
        filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
      }}
      onLoad={({ currentTarget: image }) => {
        // Lets flows and measurements tell a picture from its empty frame.
        image.dataset.loaded = '';
        if (transition) image.animate({ opacity: [0, 1] }, transition);
        onLoad?.({ source: { width: image.naturalWidth, height: image.naturalHeight } });
      }}
      onError={({ currentTarget: image }) => {
        // Or the browser would draw its broken frame.
        image.hidden = true;
        onError?.();
      }}
    />
  );
}

export async function prefetchPicture(uri: string): Promise<boolean> {
  try {
    await Object.assign(new Image(), { src: uri }).decode();
    return true;
  } catch {
    return false;
  }
}

/** The browser keeps pictures in its HTTP cache, which a page cannot empty. */
export const clearPictureCache = (): Promise<unknown> => Promise.resolve();
