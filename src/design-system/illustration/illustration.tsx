import { memo } from 'react';

import { renderDrawing, type DrawingProps } from '@/design-system/icon';
import { useTheme } from '@/design-system/theme';

import { illustrationRegistry, type IllustrationName } from './illustration-registry';

/** Of every scene. */
export const ILLUSTRATION_ASPECT_RATIO = 4 / 3;

export type IllustrationProps = DrawingProps & { name: IllustrationName };

/** A scene, 240 by 180 unless it is given a size. */
export const Illustration = memo(function Illustration({ name, color, ...props }: IllustrationProps) {
  const { colors } = useTheme();
  return renderDrawing(illustrationRegistry[name], { ...props, color: color ?? colors.graphicIconsDefault });
});
