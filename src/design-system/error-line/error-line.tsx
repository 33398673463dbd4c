import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { useErrorRef } from '@/design-system/shown-errors';
import { Text, type TextProps } from '@/design-system/text';
import { isDeepEqual } from '@/utils/equal';

type Props = Omit<TextProps, 'children' | 'style'> & {
  message?: string;
  /** What the user has typed. The message disappears once this is edited, as it is about the earlier text. */
  typed?: unknown;
};

/** Why a request failed, or what is missing. Without a message it takes no room, and with one it comes into view. */
export function ErrorLine({ message, typed, ...props }: Props) {
  const ref = useErrorRef(message);
  const [refused, setRefused] = useState({ message, typed });
  if (message !== refused.message) setRefused({ message, typed });

  if (!message || !isDeepEqual(typed, refused.typed)) return null;
  return (
    <Text ref={ref} role="alert" fontGroup="fork" {...props} style={styles.error}>
      {message}
    </Text>
  );
}

const styles = StyleSheet.create(({ colors }) => ({ error: { color: colors.inputHelpTextError } }));
