import { memo } from 'react';
import { View } from 'react-native';

import { colorToken, useInspectionLayer } from '@/design-system/inspection';
import { useTheme } from '@/design-system/theme';
import { sizes } from '@/design-system/tokens';

import { renderDrawing, type DrawingProps } from './drawing';
import { iconRegistry, type IconName } from './icon-registry';

export const DEFAULT_ICON_SIZE: number = sizes.iconSizeMedium;

export type IconProps = Omit<DrawingProps, 'color'> & {
  name: IconName;
  /** The side of the icon's square. It does not apply when `width` or `height` is given. */
  size?: number;
  color?: string;
};

export const Icon = memo(function Icon({ name, size = DEFAULT_ICON_SIZE, color, ...props }: IconProps) {
  const { colors } = useTheme();
  const drawnColor = color ?? colors.graphicIconsDefault;
  const inspectionLayer = useInspectionLayer(`Icon (${name})`, () => [
    colorToken(drawnColor),
    { category: 'sizes', name: 'size', value: size },
  ]);

  const square = props.width || props.height ? undefined : { width: size, height: size };
  const drawing = renderDrawing(iconRegistry[name], { ...props, ...square, color: drawnColor });

  return inspectionLayer ? (
    <View>
      {drawing}
      {inspectionLayer}
    </View>
  ) : (
    drawing
  );
});
