import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

import type { Option, Question } from '../questions';

type Props = { question: Question; selectedOption?: Option; onSubmit: (option: Option) => void };

export function Step({ question: { label, options }, selectedOption, onSubmit }: Props) {
  return (
    <Column role="radiogroup" aria-label={label} gap="S300" marginTop="S200">
      <Text isReadNext fontFamily="bodySemiBold" fontGroup="whisk">
        {label}
      </Text>
      {options.map((option) => {
        const isSelected = option.value === selectedOption?.value;
        return (
          <Pressable
            key={option.value}
            role="radio"
            aria-label={option.label}
            aria-checked={isSelected}
            onPress={() => onSubmit(option)}
            style={styles.option(isSelected)}
          >
            <Text style={styles.label}>{option.label}</Text>
            {isSelected && <Icon name="tick" />}
          </Pressable>
        );
      })}
    </Column>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  option: (isSelected: boolean) => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.S300,
    paddingHorizontal: space.S500,
    borderRadius: radii[600],
    borderWidth: borderWidths[100],
    borderColor: isSelected ? colors.inputBorderActive : colors.inputBorderDefault,
  }),
  label: { flex: 1 },
}));
