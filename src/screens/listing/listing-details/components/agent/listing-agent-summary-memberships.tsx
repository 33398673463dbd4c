import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

/** The professional bodies. We have no artwork of theirs, so each is drawn as a badge with its name. */
const MEMBERSHIP_LOGOS: ReadonlyMap<unknown, string> = new Map([
  ['arla', 'ARLA Propertymark Protected'],
  ['cmp', 'Client Money Protect'],
  ['gpp', 'The Guild Property Professionals'],
  ['labc', 'LABC Warranty'],
  ['naea_licensed', 'NAEA Propertymark Protected'],
  ['naea_unlicensed', 'NAEA'],
  ['safeagent', 'Safeagent'],
  ['nhbc', 'NHBC'],
  ['os', 'Ombudsman Services'],
  ['premier', 'Premier guarantee'],
  ['prs', 'PRS Property Redress Scheme'],
  ['rics', 'RICS'],
  ['rsw', 'Rent Smart Wales'],
  ['tpo', 'The Property Ombudsman'],
  ['tpo_reg_only', 'TPO Registration Only'],
  ['ukala', 'UK ALA'],
]);

type Props = { memberships: readonly { memberOf: string | null }[] };

export function ListingAgentSummaryMemberships({ memberships }: Props) {
  return (
    <View style={styles.block}>
      <Text fontFamily="bodySemiBold" align="center" style={styles.title}>
        Member of
      </Text>
      <View style={styles.badges}>
        {memberships.map(({ memberOf }, index) => {
          const name = MEMBERSHIP_LOGOS.get(memberOf);
          if (!name) return null;
          return (
            <View key={index} testID={`listing-agent-summary-membership-logo-${index}`} style={styles.badge}>
              <Text fontGroup="spoon" fontFamily="bodySemiBold" align="center">
                {name}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  block: { alignSelf: 'stretch', gap: space.S200, marginTop: space.S400 },
  title: { color: colors.textBody2 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.S200 },
  badge: {
    minWidth: sizes.L100 * 1.5,
    minHeight: sizes.L100,
    justifyContent: 'center',
    paddingHorizontal: space.S300,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[300],
  },
}));
