import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import { useShownChips } from '@/features/search/chips';
import { openFilters } from '@/features/search/editing';
import { useSearchNavigation, type IdealFeature, type SearchRecord } from '@/navigation';

import { IDEAL_FEATURES_ACTION_SHEET_ID } from '../../ideal-features/sheet-id';
import { trackFiltersButtonPress, trackIdealFeaturesButtonPress } from '../results-analytics';

const BUTTON = { variant: 'unfilled', size: 'small' } as const;

type Props = {
  /** The search on show. */
  search: SearchRecord;
  selectedFeatures: IdealFeature[];
  onApply: (features: IdealFeature[]) => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands in place of the filter chips where a search can have ideal features. */
export const SearchFilterBar = memo(function SearchFilterBar({
  search,
  selectedFeatures,
  onApply,
  style,
}: Props) {
  const navigation = useSearchNavigation();
  const { showSheet } = useSheetManager();
  const filterCount = useShownChips(search.filterParams.filters).filter(
    ({ filterName }) => filterName !== 'filter' && filterName !== 'section',
  ).length;

  function pressFilters() {
    trackFiltersButtonPress();
    openFilters(navigation, search);
  }

  function openFeatures() {
    trackIdealFeaturesButtonPress();
    showSheet(IDEAL_FEATURES_ACTION_SHEET_ID, {
      payload: { initialFeatures: selectedFeatures, onApply },
      variant: 'rounded',
    });
  }

  return (
    <View role="toolbar" aria-label="Search filters" style={[styles.bar, style]}>
      <Button {...BUTTON} startIcon="filters" onPress={pressFilters} style={styles.button}>
        {`Filters (${filterCount})`}
      </Button>
      <View style={styles.divider} />
      <Button {...BUTTON} startIcon="aiIcon" onPress={openFeatures} style={styles.button}>
        {`Ideal Features (${selectedFeatures.length})`}
      </Button>
    </View>
  );
});

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  bar: { flexDirection: 'row', gap: space.S200, paddingHorizontal: space.S400, paddingVertical: space.S200 },
  button: { flex: 1, paddingHorizontal: 0 },
  divider: { width: borderWidths[100], backgroundColor: colors.graphicDividerSubtle },
}));
