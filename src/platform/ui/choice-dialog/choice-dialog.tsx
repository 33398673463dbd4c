import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';

import type { ChoiceDialogProps } from './types';

// TalkBack passes over a view that is fully transparent.
const UNSEEN = { opacity: 0.01 };

export function ChoiceDialog({
  labels,
  selectedIndex,
  onSelect,
  onFocusChange,
  accessibilityLabel,
  color,
  backgroundColor,
  testID,
}: ChoiceDialogProps) {
  const shownIndex = Math.max(selectedIndex, 0);

  return (
    <Picker
      mode="dialog"
      testID={testID}
      // TalkBack says this in place of the chosen entry.
      accessibilityLabel={[accessibilityLabel, labels[shownIndex]].join(', ')}
      selectedValue={shownIndex}
      onValueChange={(_, index) => onSelect(index)}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
      style={[StyleSheet.absoluteFill, UNSEEN]}
    >
      {labels.map((label, index) => (
        <Picker.Item
          key={index}
          label={label}
          value={index}
          testID={label}
          style={{ color, backgroundColor }}
        />
      ))}
    </Picker>
  );
}
