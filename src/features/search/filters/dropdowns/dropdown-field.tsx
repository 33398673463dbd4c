/*
 * Sets a caption above the picker that its caller passes as children, which gives single and range
 * dropdowns the same look. The font group and the style come after the spread, so the caller's
 * caption props can't override them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { FilterCaption, type CaptionProps } from '../rows';

/** A small caption above one picker or a pair of them. */
export function DropdownField({ children, ...caption }: CaptionProps & { children: ReactNode }) {
  return (
    <View style={styles.field}>
      <FilterCaption {...caption} fontGroup="fork" style={styles.caption} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  field: { paddingTop: theme.space.S400 },
  caption: { color: theme.colors.inputTextPlaceholder },
}));
