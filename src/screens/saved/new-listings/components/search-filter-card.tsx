import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { getSearchQueryAsString } from '@/features/search/labels';
import type { KeptSearchFilters } from '@/state/search-filters';

export function SearchFilterCard({ filters, testID }: { filters: KeptSearchFilters; testID: string }) {
  return (
    <View testID={testID} style={styles.card}>
      <Text testID="filter-location" fontGroup="plate" fontFamily="bodySemiBold">
        {filters.geoSuggestion?.geoLabel}
      </Text>
      <Text testID="label" fontGroup="fork" style={styles.summary}>
        {getSearchQueryAsString(filters)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  card: { gap: space.S100, padding: space.S200 },
  summary: { color: colors.inputTextPlaceholder },
}));
