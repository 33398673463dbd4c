import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { RadioMark } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';
import { formatPrice } from '@/utils/format';

import type { EstimateOption } from './estimates';

type Props = { option: EstimateOption; isSelected: boolean; onSelect: () => void };

/** Without an amount there is nothing to choose. */
export function RadioOption({ option: { label, description, amount }, isSelected, onSelect }: Props) {
  const figure = amount === undefined ? undefined : formatPrice(amount);

  return (
    <Pressable
      role="radio"
      aria-label={figure ? `${label}, ${figure}` : label}
      accessibilityHint={description}
      aria-checked={isSelected}
      disabled={!figure}
      onPress={onSelect}
      style={[styles.card, isSelected && styles.selected]}
    >
      <RadioMark isSelected={isSelected} />
      <Column flex={1} gap="S100">
        <Row justify="space-between" gap="S200" wrap>
          <Text fontFamily="bodySemiBold" style={!figure && styles.unavailable}>
            {label}
          </Text>
          {figure && <Text fontFamily="bodySemiBold">{figure}</Text>}
        </Row>
        <Text fontGroup="spoon">{description}</Text>
      </Column>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    flexDirection: 'row',
    gap: space.S300,
    padding: space.S300,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[400],
  },
  selected: {
    borderColor: colors.radioGroupSelectedBackgroundDefault,
    backgroundColor: colors.graphicBackgroundDefault,
  },
  unavailable: { color: colors.textBody2 },
}));
