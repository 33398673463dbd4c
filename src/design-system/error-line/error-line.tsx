import { StyleSheet } from 'react-native-unistyles';

import { useErrorRef } from '@/design-system/shown-errors';
import { Text, type TextProps } from '@/design-system/text';

/** Why a request failed, or what is missing. Without a message it takes no room, and with one it comes into view. */
export function ErrorLine({
  message,
  ...props
}: Omit<TextProps, 'children' | 'style'> & { message?: string }) {
  const ref = useErrorRef(message);

  if (!message) return null;
  return (
    <Text ref={ref} role="alert" fontGroup="fork" {...props} style={styles.error}>
      {message}
    </Text>
  );
}

const styles = StyleSheet.create(({ colors }) => ({ error: { color: colors.inputHelpTextError } }));
