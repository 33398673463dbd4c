import type { AppTheme } from '@/design-system/tokens';

import { ButtonSizes, DEFAULT_BUTTON_SIZE, type ButtonSize } from './constants';

export type ButtonSpacing = {
  iconSize: number;
  /** What the touch area adds above and below the frame. */
  hitAreaPadding: number;
  padding: { vertical: number; horizontal: number };
  fontSize?: number;
  lineHeight?: number;
};

type SpacingInputs = { isIconButton: boolean; buttonSize: ButtonSize; iconSize?: number };

const FRAMES: Record<ButtonSize, number> = { small: 32, medium: 40, regular: DEFAULT_BUTTON_SIZE };

export function getButtonSpacingProps(
  { sizes, space, typography }: AppTheme,
  { isIconButton, buttonSize, ...inputs }: SpacingInputs,
): ButtonSpacing {
  const frame = FRAMES[buttonSize];
  const iconSize = inputs.iconSize ?? (buttonSize === ButtonSizes.SMALL ? sizes.S500 : sizes.iconSizeMedium);
  const inset = Math.max(0, (frame - iconSize) / 2);
  const common = { iconSize, hitAreaPadding: (DEFAULT_BUTTON_SIZE - frame) / 2 };

  if (isIconButton) return { ...common, padding: { vertical: inset, horizontal: inset } };

  return buttonSize === ButtonSizes.REGULAR
    ? { ...common, padding: { vertical: space.S300, horizontal: space.S500 }, ...typography.fontGroups.ladle }
    : { ...common, padding: { vertical: inset, horizontal: space.S200 }, ...typography.fontGroups.fork };
}
