import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

const GROUNDS = [
  'Your unique property features',
  'Their in-depth knowledge of the area',
  'The latest changes in the local market',
];

export function Introduction() {
  return (
    <Column gap="S100" padding="S400" style={styles.panel}>
      <Text fontFamily="bodySemiBold">Get the most accurate valuation from local agents based on:</Text>
      {GROUNDS.map((ground) => (
        <Row key={ground} gap="S200" paddingHorizontal="S200">
          <Text aria-hidden>•</Text>
          <Text style={styles.ground}>{ground}</Text>
        </Row>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  panel: { borderRadius: radii[400], backgroundColor: colors.graphicBackgroundAccent },
  ground: { flex: 1 },
}));
