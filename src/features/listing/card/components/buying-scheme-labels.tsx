import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';

type Props = { labels: readonly string[]; style?: StyleProp<ViewStyle>; testID?: string };

export function BuyingSchemeLabels({ labels, style, testID }: Props) {
  return (
    <View testID={testID} style={[styles.row, style]}>
      {labels.map((label) => (
        <Pill
          key={label}
          label={label}
          variant="outlined"
          fontGroup="spoon"
          fontFamily="bodySemiBold"
          style={styles.pill}
          labelStyle={styles.label}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.S100, marginVertical: theme.space.S200 },
  pill: {
    minHeight: theme.sizes.M200,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.badgeBuyingSchemeBorder,
    backgroundColor: theme.colors.badgeBuyingSchemeBackground,
  },
  label: { color: theme.colors.badgeBuyingSchemeText },
}));
