/*
 * Draws one line of a filter list: the caption, the chosen value and a chevron that tells whether
 * the list is open. The row handles no press itself and gets its open state from the parent. Label
 * and icon props pass straight on to FilterCaption, while the row picks the font.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { FilterCaption, type CaptionProps } from './filter-caption';

const FILTER_ROW_TEST_IDS = {
  wrapper: 'filter-row',
  chevronUp: 'chevron-up',
  chevronDown: 'chevron-down',
} as const;

type Props = CaptionProps & {
  isLabelBold?: boolean;
  /** The chosen value, which may be empty. */
  selectedLabel: string;
  /** The row's list is open below it. */
  isSelected?: boolean;
  /**
   * Also the prefix for the value's own ID: by default that is "filter-row-selected-label". The
   * chevron's ID does not depend on it.
   */
  testID?: string;
};

export function FilterRow({
  isLabelBold = false,
  selectedLabel,
  isSelected = false,
  testID = FILTER_ROW_TEST_IDS.wrapper,
  ...caption
}: Props) {
  return (
    <View testID={testID} style={[styles.row, isSelected && styles.open]}>
      <FilterCaption {...caption} fontFamily={isLabelBold ? 'bodySemiBold' : 'body'} />
      <Text testID={`${testID}-selected-label`} align="right" numberOfLines={1} style={styles.value}>
        {selectedLabel}
      </Text>
      <Chevron name={isSelected ? 'chevronUp' : 'chevronDown'} />
    </View>
  );
}

/**
 * The name picks both the icon and the test ID, so a test can tell an open row from a closed one.
 */
function Chevron({ name }: { name: 'chevronUp' | 'chevronDown' }) {
  const { colors, sizes } = useTheme();

  return (
    <Icon
      name={name}
      testID={FILTER_ROW_TEST_IDS[name]}
      size={sizes.iconSizeSmall}
      color={colors.inputTextPlaceholder}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    width: '100%',
    minHeight: theme.space.M400,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.S200,
    borderBottomWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.neutral2,
  },
  // The line keeps its room, so that the caption does not move.
  open: { borderColor: 'transparent' },
  value: { flex: 1 },
}));
