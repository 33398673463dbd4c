import type { ImageProps } from 'expo-image';

export type PictureProps = Pick<ImageProps, 'cachePolicy' | 'contentFit' | 'recyclingKey' | 'blurRadius'> & {
  /** An address, or what `require` gives for a picture built into the app. */
  source: string | number | { uri?: string } | null | undefined;
  contentPosition?: 'center' | 'top' | 'bottom' | { top: string; left: string };
  /** How many milliseconds it takes to fade in. */
  transition?: number;
  priority?: 'low' | 'high';
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
};
