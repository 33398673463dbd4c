import { StyleSheet } from 'react-native-unistyles';

import { Checkbox } from '@/design-system/checkbox';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import type { CookieConsent } from '@/services/cookie-consent';

const LABELS: Record<keyof CookieConsent, string> = {
  necessary: 'Necessary',
  personalised: 'Personalised experience',
  advertising: 'Tailored advertising',
};

type PreferenceProps = {
  type: keyof CookieConsent;
  selected: boolean;
  disabled: boolean;
  onValueChanged: (selected: boolean) => void;
  testID: string;
};

/** A finger may press the whole row; screen readers and keyboards meet only its box. */
export function Preference({ type, selected, disabled, onValueChanged, testID }: PreferenceProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testID}
      disabled={disabled}
      onPress={() => onValueChanged(!selected)}
      style={styles.row}
    >
      <Text aria-hidden style={styles.label}>
        {LABELS[type]}
      </Text>
      <Checkbox
        testID={`${type}-checkbox`}
        accessibilityLabel={LABELS[type]}
        value={selected}
        disabled={disabled}
        onValueChange={onValueChanged}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, sizes }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: sizes.L300,
    borderBottomWidth: borderWidths[100],
    borderBottomColor: colors.graphicDividerSubtle,
  },
  label: { flex: 1 },
}));
