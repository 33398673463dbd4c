import { View, type ViewProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/**
 * Keeps the hero's search bar and what lies in the sheet equally wide on a tablet: with room for two saved
 * searches, and a glimpse of the third.
 */
export function HomeColumn({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.column, style]} />;
}

const styles = StyleSheet.create((theme) => ({
  column: { width: '100%', maxWidth: theme.sizes.XXL300, alignSelf: 'center' },
}));
