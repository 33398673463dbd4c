import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { DEFAULT_ICON_SIZE, type IconName } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

type HeaderActionProps = {
  ActionComponent?: ReactNode;
  text?: string;
  icon?: IconName;
  iconColor?: string;
  iconLabel?: string;
  onPress?: () => unknown;
  /** The header has a background of its own rather than the theme's. */
  isOnColor: boolean;
};

const ICON_LABELS: Partial<Record<IconName, string>> = {
  arrowLeft: 'Go back',
  chevronLeft: 'Go back',
  close: 'Close',
  closeLarge: 'Close',
};

export function HeaderAction({
  ActionComponent,
  text,
  icon,
  iconColor,
  iconLabel,
  onPress,
  isOnColor,
}: HeaderActionProps) {
  if (ActionComponent) return ActionComponent;

  if (text) {
    return (
      <Pressable role="button" disabled={!onPress} onPress={onPress} style={styles.action}>
        <Text fontFamily="bodySemiBold" style={isOnColor && styles.textOnColor}>
          {text}
        </Text>
      </Pressable>
    );
  }

  if (icon) {
    return (
      <Button
        variant="unfilled"
        icon={icon}
        iconSize={DEFAULT_ICON_SIZE}
        iconColor={iconColor}
        accessibilityLabel={iconLabel ?? ICON_LABELS[icon]}
        onPress={onPress}
        style={styles.action}
      />
    );
  }

  return <View style={styles.filler} />;
}

const styles = StyleSheet.create((theme) => ({
  action: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.space.S400,
  },
  textOnColor: { color: theme.colors.badgeSavedBackground },
  filler: { width: theme.space.S400 },
}));
