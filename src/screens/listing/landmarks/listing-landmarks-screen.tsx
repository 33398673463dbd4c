import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';

import { ListPage } from '../list-page';

/** In the order of the groups. */
const KINDS = [
  {
    type: 'london_underground_station',
    heading: 'Underground Stations',
    icon: 'tube',
    testID: 'listing-detail-screen-listing-landmark-tube-stations',
  },
  {
    type: 'london_overground_station',
    heading: 'Overground Stations',
    icon: 'overground',
    testID: 'listing-detail-screen-listing-landmark-overground-stations',
  },
  {
    type: 'london_dlr_station',
    heading: 'DLR Stations',
    icon: 'dlr',
    testID: 'listing-detail-screen-listing-landmark-dlr-stations',
  },
  {
    type: 'national_rail_station',
    heading: 'Rail Stations',
    icon: 'nationalRail',
    testID: 'listing-detail-screen-listing-landmark-rail-stations',
  },
  {
    type: 'uk_school_primary',
    heading: 'Primary Schools',
    icon: 'school',
    testID: 'listing-detail-screen-listing-landmark-primary-schools',
  },
  {
    type: 'uk_school_secondary',
    heading: 'Secondary Schools',
    icon: 'school',
    testID: 'listing-detail-screen-listing-landmark-secondary-schools',
  },
  {
    type: 'uk_airport',
    heading: 'Airports',
    icon: 'airport',
    testID: 'listing-detail-screen-listing-landmark-airports',
  },
  {
    type: 'uk_ferry_port',
    heading: 'Ferries',
    icon: 'ferry',
    testID: 'listing-detail-screen-listing-landmark-ferries',
  },
] as const;

export function ListingLandmarksScreen({ route }: ScreenProps<typeof SCREEN.LISTING_LANDMARKS>) {
  const { pointsOfInterest } = route.params;
  if (!pointsOfInterest) return <Screen />;

  const groups = KINDS.map((kind) => ({
    ...kind,
    points: pointsOfInterest.filter(({ type }) => type === kind.type),
  })).filter(({ points }) => points.length > 0);

  return (
    <ListPage>
      <Column gap="S500">
        {groups.map(({ testID, heading, icon, points }) => (
          <View key={testID} testID={testID}>
            <Text role="heading" fontFamily="bodySemiBold">
              {heading}
            </Text>
            {points.map(({ title, distanceMiles }, index) => (
              <Landmark key={index} icon={icon} title={title} distanceMiles={distanceMiles} />
            ))}
          </View>
        ))}
        <Text fontGroup="fork" style={styles.note}>
          Note: Distances are straight line measurements
        </Text>
      </Column>
    </ListPage>
  );
}

type LandmarkProps = { icon: IconName; title: string | null; distanceMiles?: number | null };

function Landmark({ icon, title, distanceMiles }: LandmarkProps) {
  return (
    <View accessible style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} />
      </View>
      <Text style={styles.title}>{title}</Text>
      {distanceMiles != null && (
        <Text fontFamily="bodySemiBold" align="right" style={styles.distance}>
          {`${distanceMiles} miles`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, sizes, space }) => ({
  row: {
    minHeight: sizes.L600,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.S200,
    borderBottomWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
  },
  icon: { width: '15%', alignItems: 'center' },
  title: { flex: 1 },
  // Grows with the system's type size rather than break its line.
  distance: { minWidth: '25%', paddingLeft: space.S200 },
  note: { color: colors.textBody2 },
}));
