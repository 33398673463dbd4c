import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Picture, type PictureProps } from '@/platform/ui/picture';

export type ImageFrameProps = PictureProps & {
  /** Another name for `contentFit`. */
  resizeMode?: PictureProps['contentFit'];
  style?: StyleProp<ViewStyle | ImageStyle>;
  onPress?: () => unknown;
  /** Without one the picture counts as decoration. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
};

/** The frame takes the style, the label and the press; the picture fills it. */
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
  const picture = <Picture {...imageProps} contentFit={contentFit} />;

  if (onPress) {
    return (
      <Pressable {...frame} role="button" focusRing="inside" onPress={onPress}>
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
