import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';

export function BuyingSchemeLabels({ labels }: { labels: readonly string[] }) {
  return (
    <View style={styles.row}>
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
