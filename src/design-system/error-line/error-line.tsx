import { StyleSheet } from 'react-native-unistyles';

import { Text, type TextProps } from '@/design-system/text';

/** Why a request failed. Without a message it takes no room. */
export function ErrorLine({
  message,
  ...props
}: Omit<TextProps, 'children' | 'style'> & { message?: string }) {
  if (!message) return null;
  return (
    <Text role="alert" fontGroup="fork" {...props} style={styles.error}>
      {message}
    </Text>
  );
}

const styles = StyleSheet.create(({ colors }) => ({ error: { color: colors.inputHelpTextError } }));
