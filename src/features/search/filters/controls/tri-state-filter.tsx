/*
 * Offers a choice between including one kind of home, excluding it and showing nothing else. The
 * filters behind it store their choice as strings in two different forms, so
 * `getTriStateFilterOptions` first builds the options in the form that suits the key. The
 * component then highlights the option equal to the stored value and gives the filter's setter to
 * the buttons.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ToggleButton } from '@/design-system/toggle-button';
import type { FilterOption } from '@/state/search-filters';

import { useFilter } from '../use-filter';
import { FilterHeading } from './filter-heading';

const TRI_STATE_FILTER_TEST_IDS = {
  wrapper: 'tri-state-filter',
  toggleGroup: 'tri-state-toggle-group',
  toggleButton: 'tri-state-toggle-button',
} as const;

type TriStateKey =
  | 'newHomes'
  | 'isAuction'
  | 'isRetirementHome'
  | 'isSharedAccommodation'
  | 'isSharedOwnership'
  | 'isStudentAccommodation';

/**
 * "Show only" is 'only' for `newHomes` but 'true' for `isAuction`, which is a string and not a
 * boolean. The order counts beyond the layout: `TriStateFilter` takes the first option as the
 * default.
 */
function getTriStateFilterOptions(filter: TriStateKey): [FilterOption, FilterOption, FilterOption] {
  const isNewHomes = filter === 'newHomes';
  return [
    { label: 'Include', value: isNewHomes ? 'include' : '' },
    { label: 'Exclude', value: isNewHomes ? 'exclude' : 'false' },
    { label: 'Show only', value: isNewHomes ? 'only' : 'true' },
  ];
}

/** Not a `ToggleButtonGroup`: that keeps a highlight of its own, which a reset would leave behind. */
export function TriStateFilter({ label, filter }: { label: string; filter: TriStateKey }) {
  const [stored, setValue] = useFilter(filter);
  const options = getTriStateFilterOptions(filter);
  // A filter with nothing stored counts as "Include", so one button is highlighted before the user
  // has chosen. A stored value that matches none of the three would highlight none.
  const shown = stored || options[0].value;

  return (
    <View testID={`${filter}-${TRI_STATE_FILTER_TEST_IDS.wrapper}`}>
      <FilterHeading>{label}</FilterHeading>
      <View
        testID={`${filter}-${TRI_STATE_FILTER_TEST_IDS.toggleGroup}`}
        role="group"
        aria-label={label}
        style={styles.group}
      >
        {options.map((option) => (
          <ToggleButton
            key={option.value}
            testID={`${filter}-${option.label}-${TRI_STATE_FILTER_TEST_IDS.toggleButton}`}
            // TalkBack reads a button without its group.
            accessibilityHint={label}
            variant="unfilled"
            value={option.value}
            isActive={option.value === shown}
            onPress={setValue}
            style={option.value === shown ? styles.activeButton : styles.button}
          >
            {option.label}
          </ToggleButton>
        ))}
      </View>
    </View>
  );
}

/**
 * The padding is added to the group's radius so that its outer corner runs parallel to an inner
 * corner of `radii[300]`.
 */
const styles = StyleSheet.create((theme) => ({
  group: {
    flexDirection: 'row',
    padding: theme.space.S060,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.toggleGroupBorderDefault,
    borderRadius: theme.radii[300] + theme.space.S060,
  },
  button: { flex: 1 },
  activeButton: { flex: 1, backgroundColor: theme.colors.graphicBackgroundContrast },
}));
