import { Image as ExpoImage, type ImageContentFit, type ImageProps as ExpoImageProps } from 'expo-image';
import { Pressable, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

const FILL = { position: 'absolute', inset: 0 } as const;

export type ImageFrameProps = Pick<
  ExpoImageProps,
  | 'source'
  | 'cachePolicy'
  | 'contentFit'
  | 'contentPosition'
  | 'transition'
  | 'recyclingKey'
  | 'priority'
  | 'blurRadius'
  | 'tintColor'
  | 'onLoad'
  | 'onLoadEnd'
  | 'onError'
> & {
  /** Another name for `contentFit`. */
  resizeMode?: ImageContentFit;
  style?: StyleProp<ViewStyle | ImageStyle>;
  onPress?: () => void;
  /** Without one the picture counts as decoration. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
};

/** The image view ignores themed styles in the browser, so a frame takes the style and the picture fills it. */
export function ImageFrame({
  style,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  testID,
  resizeMode,
  contentFit = resizeMode,
  ...imageProps
}: ImageFrameProps) {
  const frame = { testID, accessibilityHint, 'aria-label': accessibilityLabel, style: [styles.frame, style] };
  const picture = (
    <ExpoImage {...imageProps} contentFit={contentFit} alt="" aria-hidden draggable={false} style={FILL} />
  );

  if (onPress) {
    return (
      <Pressable {...frame} role="button" onPress={onPress}>
        {picture}
      </Pressable>
    );
  }

  return (
    <View {...frame} accessible={Boolean(accessibilityLabel)} role={accessibilityLabel ? 'img' : undefined}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
