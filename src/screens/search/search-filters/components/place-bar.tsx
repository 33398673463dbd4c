import { StyleSheet } from 'react-native-unistyles';

import { Container } from '@/design-system/screen';
import { BACK_BUTTON, SearchBar } from '@/features/search/bar';
import { getRouteBelow, openAbove, SCREEN, useSearchNavigation } from '@/navigation';

import { testIds } from '../constants';

export function PlaceBar({ geoLabel }: { geoLabel: string | undefined }) {
  const navigation = useSearchNavigation();

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  const editPlace = () => {
    // Returning to a location screen further down would close the results that lie between.
    if (getRouteBelow(navigation) === SCREEN.SEARCH_LOCATIONS) navigation.navigate(SCREEN.SEARCH_LOCATIONS);
    else openAbove(navigation, SCREEN.SEARCH_LOCATIONS);
  };

  return (
    <Container stretch={false} style={styles.bar}>
      <SearchBar
        mode="display"
        testID={testIds.searchBar}
        // Not the active search's place: after going back, that may be another than the one searched here.
        value={geoLabel ?? ''}
        onPress={editPlace}
        adornment={{
          start: { ...BACK_BUTTON, onPress: goBack },
          end: {
            icon: 'edit',
            accessibilityLabel: 'Edit search location',
            accessibilityHint: 'Opens the search input to edit your location',
            onPress: editPlace,
          },
        }}
      />
    </Container>
  );
}

const styles = StyleSheet.create((theme) => ({
  bar: { paddingVertical: theme.space.S200, paddingHorizontal: theme.space.S400 },
}));
