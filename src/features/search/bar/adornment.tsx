import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';

import type { SearchBarAdornment } from './types';

export function Adornment({ variant = 'unfilled', style, ...props }: SearchBarAdornment) {
  if (props.onPress) return <Button {...props} variant={variant} size="medium" style={style} />;

  return (
    <View aria-hidden testID={props.testID} style={[styles.decoration, style]}>
      <Icon name={props.icon} color={props.iconColor} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  decoration: { padding: theme.space.S200 },
}));
