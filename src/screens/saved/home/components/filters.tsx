import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ScrollRow } from '@/design-system/scroll-row';
import { useTheme } from '@/design-system/theme';
import { ToggleButton, ToggleButtonGroup } from '@/design-system/toggle-button';
import { space } from '@/design-system/tokens';

import {
  AvailabilityFilter,
  ContactedStatusFilter,
  ListingStatusFilter,
  type SavedListingFilters,
} from '../filter-saved-listings';

const GROUPS = [
  { name: 'listingStatus', labels: ListingStatusFilter, testID: 'listing-status-toggle-group' },
  { name: 'listingAvailability', labels: AvailabilityFilter, testID: 'availability-toggle-group' },
  { name: 'listingContactStatus', labels: ContactedStatusFilter, testID: 'contact-toggle-group' },
] as const;

const ROW = {
  alignItems: 'center',
  gap: space.S200,
  paddingHorizontal: space.S400,
  paddingVertical: space.S300,
} as const;

type Props = {
  filters: SavedListingFilters;
  updateFilters: (filters: SavedListingFilters) => void;
  loading: boolean;
  testID: string;
};

export function Filters({ filters, updateFilters, loading, testID }: Props) {
  const { colors } = useTheme();
  const showsAll = GROUPS.every(({ name }) => !filters[name]);

  return (
    <ScrollRow testID={testID} contentContainerStyle={ROW}>
      <Button
        testID="filter-button-all"
        size="small"
        variant={showsAll ? 'filled' : 'outlined'}
        accessibilityState={{ selected: showsAll }}
        disabled={loading}
        onPress={() => updateFilters({})}
      >
        All
      </Button>
      {GROUPS.map(({ name, labels, testID: groupID }) => (
        <ToggleButtonGroup<string>
          key={name}
          testID={groupID}
          value={filters[name]}
          activeColor={colors.graphicBackgroundContrast}
          onPress={(value) =>
            updateFilters({ ...filters, [name]: value === filters[name] ? undefined : value })
          }
        >
          {Object.entries(labels).map(([value, label], position) => (
            <ToggleButton
              key={value}
              testID={`${value}-filter-button`}
              value={value}
              variant={value === filters[name] ? 'filled' : 'outlined'}
              loading={loading}
              style={position === 0 ? styles.first : styles.second}
            >
              {label}
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
      ))}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({
  first: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  second: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0, borderLeftWidth: 0 },
});
