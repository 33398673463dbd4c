import { View, type ViewProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

export function Card(props: Omit<ViewProps, 'style'>) {
  return <View {...props} style={styles.card} />;
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    gap: space.S400,
    padding: space.S400,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));
