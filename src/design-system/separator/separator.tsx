import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useInspectionLayer } from '@/design-system/inspection';
import { getTheme } from '@/design-system/theme';
import { space } from '@/design-system/tokens';

export function Separator() {
  const inspectionLayer = useInspectionLayer('Separator', () => [
    { category: 'colors', name: 'graphicBackgroundAccent', value: getTheme().colors.graphicBackgroundAccent },
    { category: 'space', name: 'marginVertical', value: space.S200 },
  ]);

  return <View style={styles.line}>{inspectionLayer}</View>;
}

const styles = StyleSheet.create((theme) => ({
  line: {
    alignSelf: 'stretch',
    height: 1,
    marginVertical: theme.space.S200,
    backgroundColor: theme.colors.graphicBackgroundAccent,
  },
}));
