import { useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { NewPill } from '@/features/search/filters';

import { hasWords, normalise } from '../selection';
import { SearchBarWithSuggestions } from './search-bar-with-suggestions';

const MAX_INPUT_LENGTH = 50;

/** Of the field with its margins, and the gap above it. */
const FIELD_HEIGHT = 66;

const TEST_ID = {
  title: 'ideal-feature-input-box-title',
  newBadge: 'ideal-feature-input-box-new-badge',
  inputWarning: 'ideal-feature-input-box-input-warning',
} as const;

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /** Everything that can be suggested. */
  items: readonly string[];
  selectedOptions: readonly string[];
  maxSelections: number;
  onChange: (labels: string[]) => void;
  testID: string;
};

// By code points, so that the limit never cuts an emoji in half.
const cutToLimit = (text: string) => [...text].slice(0, MAX_INPUT_LENGTH).join('');
const isAtLengthLimit = (text: string) => [...text].length >= MAX_INPUT_LENGTH;

export function IdealFeatureInputBox({
  value,
  onChangeText,
  items,
  selectedOptions,
  maxSelections,
  onChange,
  testID,
}: Props) {
  const isFull = selectedOptions.length >= maxSelections;
  const isTooLong = isAtLengthLimit(value);
  const suggestions = useMemo(
    () => (isTooLong ? [] : items.filter((item) => item.toLowerCase().includes(normalise(value)))),
    [isTooLong, items, value],
  );

  return (
    <View importantForAccessibility="no" testID={testID} style={[styles.panel, isFull && styles.fullPanel]}>
      <View style={styles.header}>
        <Text
          testID={TEST_ID.title}
          accessibilityLiveRegion="polite"
          fontFamily="bodySemiBold"
          style={styles.title}
        >
          {isFull ? `${maxSelections} features added!` : `Add up to ${maxSelections} ideal features`}
        </Text>
        <View testID={TEST_ID.newBadge}>
          <NewPill />
        </View>
      </View>
      {!isFull && (
        <SearchBarWithSuggestions
          value={value}
          placeholder="e.g. Driveway"
          onChangeText={(text) => onChangeText(cutToLimit(text))}
          items={suggestions}
          allowCustomOptions={!isTooLong && hasWords(value)}
          selectedOptions={selectedOptions}
          onChange={onChange}
        />
      )}
      {!isFull && isTooLong && (
        <Text testID={TEST_ID.inputWarning} role="alert" fontGroup="fork" style={styles.warning}>
          {`${MAX_INPUT_LENGTH} character limit reached`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  // Raised, or what follows it would be drawn over its dropdown.
  panel: {
    zIndex: 1,
    gap: space.S200,
    padding: space.S400,
    borderRadius: radii[500],
    backgroundColor: colors.brandPrimaryT4,
  },
  // As high as with the field, so that nothing below moves under the finger.
  fullPanel: { paddingVertical: space.S400 + FIELD_HEIGHT / 2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.S200 },
  title: { flex: 1 },
  warning: { color: colors.inputHelpTextError },
}));
