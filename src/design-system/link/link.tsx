import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable, usePress } from '@/design-system/pressable';
import { Text, type TextProps } from '@/design-system/text';
import { onKeys } from '@/platform/ui/keys';

import { openLink } from './open-link';

type Target = {
  /** Opened outside the app. */
  href?: string;
  onPress?: () => unknown;
};

type Props = Omit<TextProps, 'onPress'> & Target & { underline?: boolean };

/** Some words of a sentence. */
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
      style={[styles.room, styles.link, underline && styles.underlined, style]}
    />
  );
}

type StandaloneProps = Pick<TextProps, 'fontFamily' | 'align' | 'accessibilityHint' | 'testID'> &
  Target & { style?: StyleProp<ViewStyle>; children: string };

/** On a line of its own. Android's keys and switches press no text, so there a `Link` would be out of their reach. */
export function StandaloneLink({
  href,
  onPress,
  fontFamily,
  align,
  style,
  children,
  ...props
}: StandaloneProps) {
  function follow() {
    if (href) openLink(href);
    return onPress?.();
  }

  return (
    <Pressable {...props} role="link" onPress={follow} style={[styles.room, style]}>
      <Text fontFamily={fontFamily} align={align} style={[styles.link, styles.underlined]}>
        {children}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  // Android drops the margins of a text inside a text; a browser would tear the sentence apart.
  room: { marginHorizontal: theme.space.S200, _web: { marginHorizontal: 0 } },
  link: { color: theme.colors.linkTextDefault },
  underlined: { textDecorationLine: 'underline' },
}));
