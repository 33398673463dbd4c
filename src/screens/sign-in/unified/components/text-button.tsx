import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';

type Props = {
  children: string;
  label?: string;
  hint: string;
  disabled?: boolean;
  onPress: () => unknown;
  testID?: string;
};

/** An action that reads like a link, with a finger's room around it. */
export function TextButton({ children, label = children, hint, disabled = false, ...props }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={hint}
      disabled={disabled}
      hitSlop={space.S300}
      {...props}
    >
      {/* TalkBack says each change of a text inside a button, such as the seconds of a countdown. */}
      <Text
        importantForAccessibility="no"
        fontFamily="bodySemiBold"
        style={disabled ? styles.faint : styles.underlined}
      >
        {children}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  faint: { opacity: 0.7 },
  underlined: { textDecorationLine: 'underline' },
});
