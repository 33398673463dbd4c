import { useWindowDimensions } from 'react-native';

import { Illustration, ILLUSTRATION_ASPECT_RATIO, type IllustrationProps } from './illustration';

/** In a wide window the picture must leave room for what stands below it. */
const MAX_SHARE_OF_HEIGHT = 0.4;

/** As wide as the window, at the head of a page that scrolls. */
export function WideIllustration(props: Omit<IllustrationProps, 'width' | 'height'>) {
  const { width, height } = useWindowDimensions();
  const pictureHeight = Math.min(width / ILLUSTRATION_ASPECT_RATIO, height * MAX_SHARE_OF_HEIGHT);
  return <Illustration {...props} width={width} height={pictureHeight} />;
}
