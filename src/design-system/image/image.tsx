import { memo, useEffect } from 'react';

import { prefetchPicture } from '@/platform/ui/picture';

import { ImageFrame, type ImageFrameProps } from './image-frame';
import { imageRegistry, type ImageName } from './image-registry';

type InternalImageProps = Omit<ImageFrameProps, 'source'> & { name: ImageName };

type ExternalImageProps = ImageFrameProps & {
  /** Fetches the picture at once, even while its frame is off the screen. */
  prefetch?: boolean;
};

export type ImageProps = InternalImageProps | ExternalImageProps;

/** A picture built into the app (`name`) or a remote one (`source`). */
export const Image = memo(function Image(props: ImageProps) {
  return 'name' in props ? <InternalImage {...props} /> : <ExternalImage {...props} />;
});

function InternalImage({ name, ...props }: InternalImageProps) {
  return <ImageFrame {...props} source={imageRegistry[name]} />;
}

function ExternalImage({ source, prefetch = false, ...props }: ExternalImageProps) {
  const uri = typeof source === 'object' ? source?.uri : typeof source === 'string' ? source : undefined;

  useEffect(() => {
    // A picture that could not be fetched ahead is asked for again when it is shown.
    if (prefetch && uri) prefetchPicture(uri).catch(() => false);
  }, [prefetch, uri]);

  return <ImageFrame recyclingKey={uri} {...props} source={source} cachePolicy="disk" />;
}
