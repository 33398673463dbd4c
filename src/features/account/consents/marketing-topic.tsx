import { StyleSheet } from 'react-native-unistyles';

import { Checkbox, type CheckboxProps } from '@/design-system/checkbox';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

/** One kind of marketing mail, and what it would bring. */
export function MarketingTopic({ description, ...checkbox }: CheckboxProps & { description: string }) {
  return (
    <Column gap="S100">
      <Checkbox {...checkbox} />
      <Text fontGroup="fork" style={styles.description}>
        {description}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create(({ sizes, space }) => ({
  // In line with the label, past the box.
  description: { marginLeft: sizes.M200 + space.S200 },
}));
