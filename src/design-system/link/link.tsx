import { StyleSheet } from 'react-native-unistyles';

import { usePress } from '@/design-system/pressable';
import { Text, type TextProps } from '@/design-system/text';
import { onKeys } from '@/platform/ui/keys';

import { openLink } from './open-link';

type Props = Omit<TextProps, 'onPress'> & {
  /** Opened outside the app. */
  href?: string;
  onPress?: () => unknown;
  underline?: boolean;
};

export function Link({ href, onPress, underline = false, style, ...textProps }: Props) {
  const follow = usePress(() => {
    if (href) openLink(href);
    return onPress?.();
  });

  return (
    <Text
      role="link"
      {...textProps}
      {...onKeys({ Enter: follow })}
      onPress={follow}
      style={[styles.link, underline && styles.underlined, style]}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  link: {
    color: theme.colors.linkTextDefault,
    marginHorizontal: theme.space.S200,
    // Android drops the margins of a text inside a text; a browser would tear the sentence apart.
    _web: { marginHorizontal: 0 },
  },
  underlined: { textDecorationLine: 'underline' },
}));
