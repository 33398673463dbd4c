import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';
import { useTheme } from '@/design-system/theme';

import type { SearchBarAdornment } from './types';

export function Adornment({ variant = 'unfilled', tone, style, ...props }: SearchBarAdornment) {
  // The buttons' purple in the light theme; in the dark one a tint of it that can be seen on the field.
  const { brandPrimary } = useTheme().colors;
  const iconColor = tone === 'brand' ? brandPrimary : undefined;

  if (props.onPress) {
    return <Button {...props} iconColor={iconColor} variant={variant} size="medium" style={style} />;
  }

  return (
    <View aria-hidden testID={props.testID} style={[styles.decoration, style]}>
      <Icon name={props.icon} color={iconColor} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  decoration: { padding: theme.space.S200 },
}));
