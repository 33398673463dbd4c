import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

const TYPE = { fontGroup: 'plate', fontFamily: 'bodySemiBold' } as const;

export function SeriousBuyerHeading() {
  return (
    <Text {...TYPE} role="heading">
      {"Show you're a "}
      <Text {...TYPE} style={styles.highlight}>
        serious buyer
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create((theme) => ({
  highlight: { color: theme.colors.brandPrimary },
}));
