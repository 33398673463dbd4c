/*
 * Text styles shared by the calculator's cards.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Text, type TextProps } from '@/design-system/text';

export function CardTitle({ children }: { children: string }) {
  return (
    <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" style={styles.title}>
      {children}
    </Text>
  );
}

/**
 * Callers may override the font group, since props are spread after it, but the colour is applied
 * last and stays.
 */
export function Hint(props: Omit<TextProps, 'style'>) {
  return <Text fontGroup="fork" {...props} style={styles.hint} />;
}

const styles = StyleSheet.create(({ colors }) => ({
  title: { color: colors.brandPrimary },
  hint: { color: colors.textBody2 },
}));
