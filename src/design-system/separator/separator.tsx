import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useInspectionLayer } from '@/design-system/inspection';
import { getTheme } from '@/design-system/theme';
import { space } from '@/design-system/tokens';

/** A thin rule. Without its margin it leaves the spacing to its parent. */
export function Separator({ withMargin = true }: { withMargin?: boolean }) {
  const inspectionLayer = useInspectionLayer('Separator', () => [
    { category: 'colors', name: 'graphicDividerSubtle', value: getTheme().colors.graphicDividerSubtle },
    ...(withMargin ? [{ category: 'space', name: 'marginVertical', value: space.S200 } as const] : []),
  ]);

  return <View style={[styles.line, withMargin && styles.margin]}>{inspectionLayer}</View>;
}

const styles = StyleSheet.create((theme) => ({
  line: {
    alignSelf: 'stretch',
    height: theme.borderWidths[100],
    backgroundColor: theme.colors.graphicDividerSubtle,
  },
  margin: { marginVertical: theme.space.S200 },
}));
