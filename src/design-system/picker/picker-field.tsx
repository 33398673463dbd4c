import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { useAreFieldsLocked } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { ChoiceDialog } from '@/platform/ui/choice-dialog';

export type PickerEntry = { label: string; value: unknown };

type Props<Entry> = {
  entries: readonly Entry[];
  value: unknown;
  onSelect?: (entry: Entry) => void;
  accessibilityLabel: string;
  style: StyleProp<ViewStyle>;
  testID: string;
};

/** The field is drawn by us, so that it has our font and colours; only the list it opens is the system's. */
export function PickerField<Entry extends PickerEntry>({
  entries,
  value,
  onSelect,
  accessibilityLabel,
  style,
  testID,
}: Props<Entry>) {
  const theme = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const isLocked = useAreFieldsLocked();
  const selectedIndex = entries.findIndex((entry) => entry.value === value);

  const select = (index: number) => {
    const entry = entries[index];
    if (entry && !isLocked) onSelect?.(entry);
  };

  return (
    <View style={[style, isFocused && styles.focused]}>
      <View aria-hidden style={styles.face}>
        <Text numberOfLines={1} style={styles.label}>
          {(entries[selectedIndex] ?? entries[0])?.label}
        </Text>
        <Icon name="chevronDown" />
      </View>
      <ChoiceDialog
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        labels={entries.map((entry) => entry.label)}
        selectedIndex={selectedIndex}
        onSelect={select}
        onFocusChange={setIsFocused}
        color={theme.colors.inputTextDefault}
        backgroundColor={theme.colors.graphicBackgroundDefault}
      />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  focused: { borderColor: theme.colors.inputBorderActive },
  face: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S100,
  },
  label: { flex: 1, color: theme.colors.inputTextDefault },
}));
