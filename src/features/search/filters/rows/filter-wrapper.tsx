import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';

type Props = {
  onPress?: () => void;
  /** For a press that opens and closes something. */
  isExpanded?: boolean;
  testID?: string;
  children: ReactNode;
};

export function FilterWrapper({ onPress, isExpanded, testID = 'filter-wrapper', children }: Props) {
  // Without an action it is no button, which would hide the control inside it from a screen reader.
  return onPress ? (
    <Pressable testID={testID} role="button" aria-expanded={isExpanded} onPress={onPress} style={styles.area}>
      {children}
    </Pressable>
  ) : (
    <View testID={testID} style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  area: { width: '100%', backgroundColor: theme.colors.graphicBackgroundDefault },
}));
