import { memo, use, useEffect, useState } from 'react';

import { prefetchPicture } from '@/platform/ui/picture';

import { FailedPicture } from './failed-picture';
import { ImageFrame, type ImageFrameProps } from './image-frame';
import { imageRegistry, type ImageName } from './image-registry';
import { LoadsPicturesContext } from './loads-pictures-context';

type InternalImageProps = Omit<ImageFrameProps, 'source'> & { name: ImageName };

type ExternalImageProps = ImageFrameProps & {
  /** Fetches the picture at once, even while its frame is off the screen. */
  prefetch?: boolean;
};

type ImageProps = InternalImageProps | ExternalImageProps;

/**
 * A picture built into the app (`name`) or a remote one (`source`). A photo that cannot be loaded gives way
 * to the placeholder drawing, unless the caller handles `onError` itself.
 */
export const Image = memo(function Image(props: ImageProps) {
  return 'name' in props ? <InternalImage {...props} /> : <ExternalImage {...props} />;
});

function InternalImage({ name, ...props }: InternalImageProps) {
  return <ImageFrame {...props} source={imageRegistry[name]} />;
}

function getUri(source: ImageFrameProps['source']) {
  if (typeof source === 'string') return source;
  return typeof source === 'object' ? source?.uri : undefined;
}

function ExternalImage({ source: ownSource, prefetch = false, ...props }: ExternalImageProps) {
  const source = use(LoadsPicturesContext) ? ownSource : undefined;
  const uri = getUri(source);

  useEffect(() => {
    // A picture that could not be fetched ahead is asked for again when it is shown.
    if (prefetch && uri) void prefetchPicture(uri);
  }, [prefetch, uri]);

  // The list may have given this frame to another picture since.
  const [failedUri, setFailedUri] = useState<string>();
  if (failedUri && failedUri !== uri) setFailedUri(undefined);

  function handleError() {
    setFailedUri(uri);
    props.onError?.();
  }

  if (!failedUri) {
    return (
      <ImageFrame recyclingKey={uri} {...props} source={source} onError={handleError} cachePolicy="disk" />
    );
  }

  // What fills its frame is a photo. A logo that fails is better left out than stood in for.
  const isPhoto = (props.contentFit ?? props.resizeMode ?? 'cover') === 'cover';
  const drawing = { contentFit: 'contain', contentPosition: 'center', blurRadius: undefined } as const;
  return (
    <>
      {isPhoto && !props.onError ? (
        <ImageFrame {...props} {...drawing} source={imageRegistry.imagePlaceHolderSimple} />
      ) : (
        <ImageFrame {...props} source={undefined} />
      )}
      <FailedPicture uri={failedUri} onCome={() => setFailedUri(undefined)} />
    </>
  );
}
