import { View, type ViewProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/** Keeps the hero's search bar and what lies in the sheet equally wide on a tablet. */
export function HomeColumn({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.column, style]} />;
}

const styles = StyleSheet.create((theme) => ({
  column: { width: '100%', maxWidth: theme.sizes.XXL100, alignSelf: 'center' },
}));
