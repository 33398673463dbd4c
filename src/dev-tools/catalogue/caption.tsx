/*
 * Draws a plain string in italics and in the theme's `textBody2` colour, to label or replace a
 * preview.
 */
import { StyleSheet } from 'react-native-unistyles';

import { ItalicText } from '@/design-system/italic-text';

export function Caption({ children }: { children: string }) {
  return (
    <ItalicText fontGroup="knife" style={styles.caption}>
      {children}
    </ItalicText>
  );
}

const styles = StyleSheet.create((theme) => ({
  caption: { color: theme.colors.textBody2 },
}));
