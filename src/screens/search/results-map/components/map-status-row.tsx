import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Pill } from '@/design-system/pill';
import { sizes, space } from '@/design-system/tokens';

import type { MapResults } from '../use-map-results';

// As high without the button as with it, so that the count stays where it is.
const ROW_HEIGHT = sizes.L100;
const GAP = space.S200;

/** How much of the top of the map the row covers. */
export const MAP_STATUS_HEIGHT = ROW_HEIGHT + GAP;

type Props = { results: MapResults; onSearchThisArea?: () => void };

/** How many homes the map shows, and the offer to search where it has been moved. */
export function MapStatusRow({
  results: { listings, totalResults, totalResultsWasLimited },
  onSearchThisArea,
}: Props) {
  const count = `${listings.length} of ${totalResults || listings.length}${totalResultsWasLimited ? '+' : ''}`;

  return (
    <View pointerEvents="box-none" style={styles.row}>
      <View pointerEvents="none" aria-live="polite">
        <Pill
          testID="results-count-pill"
          label={count}
          accessibilityLabel={`${count} homes`}
          fontGroup="fork"
          style={styles.floating}
        />
      </View>
      {onSearchThisArea && (
        <View style={[styles.floating, styles.buttonGround]}>
          <Button
            testID="search-this-area-button"
            variant="outlined"
            size="small"
            startIcon="search"
            onPress={onSearchThisArea}
          >
            Search this area
          </Button>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: ROW_HEIGHT,
    marginTop: GAP,
    paddingHorizontal: theme.space.S400,
  },
  floating: { boxShadow: `0 1px ${theme.space.S100}px ${theme.colors.palette.blackA3}` },
  buttonGround: { borderRadius: theme.radii[300], backgroundColor: theme.colors.graphicBackgroundDefault },
}));
