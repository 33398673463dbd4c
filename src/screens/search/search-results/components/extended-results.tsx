import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Text } from '@/design-system/text';

import { OUTCOME } from '../outcome';
import { SearchResultsHeader, type SortingProps } from './search-results-header';

type Props = SortingProps & { geoLabel: string; extendedResultsLength: number; refineSearch: () => void };

/** Heads the nearby homes that are shown when the place itself has none. */
export function ExtendedResults({ geoLabel, extendedResultsLength, refineSearch, ...sorting }: Props) {
  return (
    <>
      <View testID="extended-results-listings" style={styles.block}>
        <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" align="center">
          {OUTCOME.widened}
        </Text>
        <Text align="center" style={styles.sentence}>
          {`There’s no properties matching your search in ${geoLabel} but there are ${extendedResultsLength} homes nearby.`}
        </Text>
        <Button accessibilityHint="Navigates to the search filters" onPress={refineSearch}>
          Refine my search
        </Button>
      </View>
      <SearchResultsHeader
        {...sorting}
        testID="extended-results-header"
        totalResults={extendedResultsLength}
      />
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  block: { alignItems: 'center', paddingTop: theme.space.S500, paddingBottom: theme.space.S400 },
  sentence: { maxWidth: theme.sizes.XL700, marginTop: theme.space.S200, marginBottom: theme.space.S400 },
}));
