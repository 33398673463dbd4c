import { skipToken } from '@apollo/client/react';

import { GET_EV_CHARGING_STATIONS } from '@/graphql';
import { useQuery } from '@/services/network';

import { getCoordinates, type ListingDetails } from './listing-details';

/** A failed request counts as no charger nearby. */
export function useNearestCharger(listing: ListingDetails) {
  const coordinates = getCoordinates(listing);
  const { data, loading } = useQuery(
    GET_EV_CHARGING_STATIONS,
    coordinates ? { variables: { input: { coordinates } } } : skipToken,
  );
  const stations = data?.eVChargingStations;

  return { charger: stations?.locations?.find(({ id }) => id === stations.nearestStationId), loading };
}
