import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Checkbox } from '@/design-system/checkbox';
import { Row } from '@/design-system/layout';
import { ModalSheet } from '@/design-system/modal-sheet';
import { Text } from '@/design-system/text';
import { selectFilters, updateFilter } from '@/state/search';
import { useAppStore } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

import { useFilter } from '../use-filter';
import { getAllBuyingSchemes, handleSchemeChange } from './scheme-keywords';

export function BuyingSchemes({ filterKey }: { filterKey: 'incentive' }) {
  const store = useAppStore();
  const [schemes, setSchemes] = useFilter(filterKey);
  const [isInfoShown, setIsInfoShown] = useState(false);

  const change = (isTicked: boolean) => {
    const keywords = selectFilters(store.getState()).keywords.selectedValue;
    const changed = handleSchemeChange(isTicked, { keywords });
    setSchemes(changed.buyingScheme);
    store.dispatch(updateFilter('keywords', changed.keywords));
  };

  return (
    <View testID="buying-schemes-filter" style={styles.block}>
      <Row align="center" gap="S200">
        <Text role="heading" fontFamily="bodySemiBold" style={styles.heading}>
          See homes with buying schemes that could save you thousands
        </Text>
        <Button
          icon="alertInformation"
          variant="unfilled"
          size="medium"
          accessibilityLabel="More information about buying schemes"
          onPress={() => setIsInfoShown(true)}
          style={styles.info}
        />
      </Row>
      <Checkbox
        testID={`${filterKey}-checkbox`}
        label="Low deposit and low mortgage rates"
        value={isDeepEqual(schemes, getAllBuyingSchemes())}
        onValueChange={change}
      />
      <ModalSheet
        title="Savings filter"
        height={{ phone: 30, tablet: 20 }}
        isOpen={isInfoShown}
        onClose={() => setIsInfoShown(false)}
      >
        <Text>
          This filter only shows homes with Own New - Rate Reducer and Deposit Unlock buying schemes.
        </Text>
      </ModalSheet>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  block: {
    gap: theme.space.S200,
    paddingVertical: theme.space.S400,
    borderBottomWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.neutral2,
  },
  heading: { flex: 1, color: theme.colors.textTitle },
  // The icon ends where the column does, not the room around it.
  info: { marginRight: -theme.space.S200 },
}));
