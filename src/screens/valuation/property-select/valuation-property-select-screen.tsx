import { StyleSheet } from 'react-native-unistyles';

import { BackButton, useHeader } from '@/design-system/header';
import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Pressable } from '@/design-system/pressable';
import { ReplayMask } from '@/design-system/replay-mask';
import { Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { useAllMyHomes } from '@/features/property/tracking';
import { openInTabs, SCREEN, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { showHome } from '@/services/current-user';

import { StepPage } from '../components/step-page';

const taxonomy = {
  site_section: 'my_home',
  screen: 'newValuationPropertySelect',
  activity: 'new_valuation_property_select',
};

export function ValuationPropertySelectScreen({
  navigation,
}: ScreenProps<typeof SCREEN.VALUATION_PROPERTY_SELECT>) {
  const { colors } = useTheme();
  const { myHomeProperties, error, refetch } = useAllMyHomes();

  useHeader({ RightActionComponent: <BackButton icon="close" accessibilityLabel="Close" /> });
  useAnalytics({ eventName: 'Viewed Page', taxonomy });

  function choose(uprn: string) {
    showHome(uprn);
    openInTabs(SCREEN.MY_HOME);
  }

  const addAnother = () => navigation.replace(SCREEN.PROPERTY_ADDRESS_LOOKUP, { activity: 'my_home_hub' });

  return (
    <Screen safeAreaEdges={['bottom']}>
      <StepPage>
        <Column gap="S200">
          <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
            Select a property to see your valuation
          </Text>
          <Text>
            {
              "You've already claimed these homes, which means your valuation is already in your My Home profile."
            }
          </Text>
        </Column>
        <Column gap="S300">
          {myHomeProperties.map(({ property: { uprn, address } }) => (
            <ReplayMask key={uprn}>
              <Pressable role="button" onPress={() => choose(uprn)} style={[styles.row, styles.home]}>
                <Text numberOfLines={1} style={styles.label}>
                  {address?.fullAddress}
                </Text>
                <Icon name="chevronRight" size={20} />
              </Pressable>
            </ReplayMask>
          ))}
          {error && <LoadFailed onRetry={refetch} />}
          <Pressable role="button" onPress={addAnother} style={[styles.row, styles.add]}>
            <Text fontFamily="bodySemiBold" style={[styles.label, styles.addLabel]}>
              Add another property
            </Text>
            <Icon name="plus" size={20} color={colors.brandPrimary} />
          </Pressable>
        </Column>
      </StepPage>
    </Screen>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S300,
    padding: space.S400,
    borderRadius: radii[400],
  },
  home: { borderWidth: borderWidths[100], borderColor: colors.graphicDividerSubtle },
  add: { backgroundColor: colors.brandPrimaryT5 },
  label: { flex: 1 },
  addLabel: { color: colors.brandPrimary },
}));
