import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useTheme } from '@/design-system/theme';
import type { AppTheme } from '@/design-system/tokens';

type LoadingSpinnerProps = Pick<ActivityIndicatorProps, 'size' | 'testID' | 'style' | 'aria-label'> & {
  /** A fixed colour, or a function that picks one from the active theme. */
  color?: string | ((theme: AppTheme) => string);
  scaleFactor?: number;
};

export function LoadingSpinner({
  color,
  size = 'small',
  scaleFactor = 1,
  style,
  'aria-label': label = 'Loading',
  ...props
}: LoadingSpinnerProps) {
  const theme = useTheme();

  return (
    <ActivityIndicator
      // Android's spinner does not read `aria-label`.
      accessibilityLabel={label}
      {...props}
      size={size}
      color={typeof color === 'function' ? color(theme) : (color ?? theme.colors.buttonSecondaryTextDefault)}
      style={[{ transform: [{ scale: scaleFactor }] }, style]}
    />
  );
}
