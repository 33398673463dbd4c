import { Button, type ButtonProps } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';
import type { ThemeColors } from '@/design-system/tokens';

type Props = Pick<ButtonProps, 'size' | 'iconSize' | 'onPress' | 'testID'> & {
  alertsEnabled: boolean;
  /** "primary" is filled while alerts are on; "secondary" only darkens its outline. */
  variant?: 'primary' | 'secondary';
  /** One of the button's own looks, in place of those two. */
  buttonVariant?: ButtonProps['variant'];
  textEnabled?: boolean;
  disable?: boolean;
};

function getLook(colors: ThemeColors, variant: Props['variant'], isOn: boolean): ButtonProps {
  if (isOn && variant === 'primary') {
    const fill = colors.graphicBackgroundContrast;
    return { variant: 'filled', style: { backgroundColor: fill, borderColor: fill, borderWidth: 1 } };
  }
  const borderColor = isOn ? colors.graphicIconsDefault : colors.palette.neutral2;
  return { variant: 'outlined', style: { borderColor } };
}

export function AlertButton({
  alertsEnabled,
  variant = 'primary',
  buttonVariant,
  size = 'small',
  textEnabled = false,
  disable,
  testID = alertsEnabled ? 'alert-button-on' : 'alert-button-off',
  ...props
}: Props) {
  const { colors } = useTheme();
  const icon = alertsEnabled ? 'notificationOn' : 'notificationOff';

  return (
    <Button
      {...props}
      {...(buttonVariant ? { variant: buttonVariant } : getLook(colors, variant, alertsEnabled))}
      {...(textEnabled
        ? { startIcon: icon, children: alertsEnabled ? 'Alerts on' : 'Alerts off' }
        : { icon })}
      testID={testID}
      size={size}
      disabled={disable}
      accessibilityLabel={alertsEnabled ? 'Disable alerts' : 'Enable alerts'}
      accessibilityHint={alertsEnabled ? 'Disables alerts' : 'Enables alerts'}
    />
  );
}
