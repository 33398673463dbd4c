import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { EDIT_ATTRIBUTES_EVENT } from './events';
import { VeiledStats } from './stats';

const UNLOCK_SALE_POTENTIAL_TEXT = 'Unlock sale potential';
const ADD_PROPERTY_DETAILS_BUTTON_TEXT = 'Add property details';
const NO_DATA_TEXT = 'Demand data unavailable ';
const NO_FIGURES = { past30DayImpressionsPerListings: 0, similarProperties: 0 };

export function MissingAttributes({ uprn }: { uprn: string }) {
  const navigation = useAppNavigation();

  function addDetails() {
    navigation.navigate(SCREEN.EDIT_ATTRIBUTES_SCREEN, { uprn });
    trackEvent(EDIT_ATTRIBUTES_EVENT);
  }

  return (
    <View style={styles.locked}>
      <VeiledStats figures={NO_FIGURES}>
        <Text fontFamily="bodySemiBold">{UNLOCK_SALE_POTENTIAL_TEXT}</Text>
        <Text align="center">{"Add a few details about your home and we'll crunch the numbers."}</Text>
        <Button onPress={addDetails}>{ADD_PROPERTY_DETAILS_BUTTON_TEXT}</Button>
      </VeiledStats>
    </View>
  );
}

export function NoData({ onRetry }: { onRetry?: () => unknown }) {
  if (onRetry) {
    return (
      <View testID="no-data" style={styles.noData}>
        <LoadFailed message={NO_DATA_TEXT} onRetry={onRetry} />
      </View>
    );
  }
  return (
    <Column testID="no-data" align="center" gap="S200" padding="S500" style={styles.noData}>
      <Text fontFamily="bodySemiBold">{NO_DATA_TEXT}</Text>
      <Text align="center">Unfortunately we do not have enough data on this property.</Text>
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  locked: { overflow: 'hidden', borderRadius: radii[500], backgroundColor: colors.brandPrimaryT4 },
  noData: { borderRadius: radii[500], backgroundColor: colors.brandPrimaryT5 },
}));
