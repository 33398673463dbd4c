import type { ComponentType } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

export type DrawingProps = Omit<SvgProps, 'width' | 'height' | 'style' | 'children'> & {
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = ComponentType<DrawingProps>;

// In the browser a drawing would give way to a long text beside it.
const KEEP_SIZE = { flexShrink: 0 };

const isPercentage = (length: DimensionValue | undefined) => typeof length === 'string';

/** Draws an icon, illustration or logo. Without a label it is decoration, which a screen reader passes over. */
export function renderDrawing(
  Component: Drawing,
  { style, width, height, accessibilityLabel, ...props }: DrawingProps,
) {
  const label = props['aria-label'] ?? accessibilityLabel;
  // A length that is not given is left out, so that the drawing keeps its own.
  const size = {
    ...(width && { width: style && isPercentage(width) ? ('100%' as const) : width }),
    ...(height && { height: style && isPercentage(height) ? ('100%' as const) : height }),
  };
  // On Android a drawing does not read `aria-label`.
  const drawing = (
    <Component
      role={label ? 'img' : 'none'}
      {...props}
      {...size}
      accessibilityLabel={label}
      style={KEEP_SIZE}
    />
  );

  // Only the toolkit's own views take the styles of a style sheet in the browser.
  return style ? (
    <View style={[{ width, height, boxSizing: 'content-box' }, style]}>{drawing}</View>
  ) : (
    drawing
  );
}
