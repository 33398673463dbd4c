import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { RadioMark } from '@/design-system/radio-button';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { getSpokenAttributes, PropertyAttributes } from '@/features/listing/card';
import { getShownAttributes } from '@/features/property/model';
import type { PropertyListItemFragment } from '@/graphql';
import { getAddressLine } from '@/services/property';

const PROPERTY_CARD_ACCESSIBILITY_HINT = 'Selects this property as your displayed home';

const testIds = {
  radioButton: 'property-radio-button',
  address: 'property-address',
  attributes: 'property-attributes',
};

type Props = {
  property: PropertyListItemFragment;
  isSelected: boolean;
  onSelectProperty: () => void;
  testID: string;
};

export function PropertyListItem({ property, isSelected, onSelectProperty, testID }: Props) {
  const address = getAddressLine(property.address) ?? '';
  const { rooms } = getShownAttributes(property);

  return (
    <Pressable
      testID={testID}
      role="radio"
      aria-checked={isSelected}
      aria-label={`Property at ${address}`}
      aria-valuetext={rooms && getSpokenAttributes({ attributes: rooms }).join(', ')}
      accessibilityHint={PROPERTY_CARD_ACCESSIBILITY_HINT}
      focusRing="inside"
      onPress={onSelectProperty}
      style={styles.row}
    >
      <RadioMark testID={testIds.radioButton} isSelected={isSelected} />
      <Column flex={1} gap="S200">
        <ReplayMask>
          <Text testID={testIds.address} fontGroup="whisk" fontFamily="bodySemiBold">
            {address}
          </Text>
        </ReplayMask>
        {rooms && <PropertyAttributes testID={testIds.attributes} attributes={rooms} />}
      </Column>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.S400, padding: space.S400 },
}));
