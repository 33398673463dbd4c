import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { useHeader } from '@/design-system/header';
import { Row } from '@/design-system/layout';
import { Logo } from '@/design-system/logo';
import { Screen } from '@/design-system/screen';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { hasCoordinates, Map, type AdditionalMarker } from '@/features/common/map';
import { GET_EV_CHARGING_STATIONS } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useQuery } from '@/services/network';
import type { Coordinates } from '@/utils/coordinates';
import { compact } from '@/utils/list';

import { getActivePin, PropertyEVChargingCard, type EvChargingStation } from './property-ev-charging-card';

const PROPERTY_EV_CHARGING_SCREEN_TEST_ID = {
  screen: 'property-ev-charging-screen',
  error: 'property-ev-charging-screen-error',
} as const;

const PIN_SIZE = 34;

/** That of every map of one home: a street or two. */
const USUAL_SPAN = 0.003;

const stayOnThisMap = () => false;

export function PropertyEvChargingScreen({ route }: ScreenProps<typeof SCREEN.PROPERTY_EV_CHARGING>) {
  const { coordinates } = route.params;
  const { data, loading, error, refetch } = useQuery(GET_EV_CHARGING_STATIONS, {
    variables: { input: { coordinates } },
  });
  useHeader({ title: <PropertyEvChargingHeader /> });

  function renderContent() {
    if (loading) return <Skeleton width="100%" height="100%" />;
    if (!error) {
      const { locations, nearestStationId } = data?.eVChargingStations ?? {};
      return (
        <StationMap home={coordinates} stations={compact(locations)} nearestStationId={nearestStationId} />
      );
    }
    return (
      <EmptyState
        testID={PROPERTY_EV_CHARGING_SCREEN_TEST_ID.error}
        hero="Uh oh, something went wrong"
        body="EV charging stations can't be loaded at the moment. Please try again later."
        // A second failure shows as the query's error again.
        cta={{ text: 'Try again', action: () => refetch().catch(() => undefined) }}
      />
    );
  }

  return <Screen testID={PROPERTY_EV_CHARGING_SCREEN_TEST_ID.screen}>{renderContent()}</Screen>;
}

function PropertyEvChargingHeader() {
  return (
    <Row accessible role="heading" align="center" gap="S200">
      <Text>Powered by</Text>
      <Logo name="electroverseLogo" width={98} height={39} />
    </Row>
  );
}

/** Opened without a charger on it, the map would look as if there were none: the nearest has to be in sight. */
function getSpans(home: Coordinates, nearest: EvChargingStation['coordinates'] | undefined) {
  const place = hasCoordinates(nearest) ? nearest : home;
  // Halfway to the edge, which keeps it clear of the card.
  const reach = (axis: keyof Coordinates) => Math.max(USUAL_SPAN, 4 * Math.abs(place[axis] - home[axis]));
  return { latitudeDelta: reach('latitude'), longitudeDelta: reach('longitude') };
}

type StationMapProps = {
  home: Coordinates;
  stations: EvChargingStation[];
  nearestStationId: string | null | undefined;
};

function StationMap({ home, stations, nearestStationId }: StationMapProps) {
  const theme = useTheme();
  const [selectedId, setSelectedId] = useState<string>();
  const selected = stations.find(({ id }) => id === selectedId);
  const nearest = stations.find(({ id }) => id === nearestStationId);

  const markers = stations.map(({ id, address, coordinates }): AdditionalMarker | undefined => {
    if (!hasCoordinates(coordinates)) return undefined;
    return {
      coordinates: { latitude: coordinates.latitude, longitude: coordinates.longitude },
      pinSize: PIN_SIZE,
      ...(id === selectedId ? getActivePin(theme) : { icon: 'pinEvChargingStation' }),
      accessibilityLabel: `EV charger, ${address}`,
      onPress: () => setSelectedId(id === selectedId ? undefined : id),
    };
  });

  return (
    <>
      <Map
        coordinates={home}
        deltas={getSpans(home, nearest?.coordinates)}
        scrollEnabled
        zoomEnabled
        expandButton={false}
        pinSize={PIN_SIZE}
        additionalMarkers={compact(markers)}
        onPress={stayOnThisMap}
        style={styles.map}
      />
      <View pointerEvents="box-none" aria-live="polite" collapsable={false} style={styles.cardPlace}>
        {selected && <PropertyEVChargingCard station={selected} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  map: { flex: 1 },
  cardPlace: {
    position: 'absolute',
    bottom: space.L200,
    left: space.M200 / 2,
    right: space.M200 / 2,
    alignItems: 'center',
  },
}));
