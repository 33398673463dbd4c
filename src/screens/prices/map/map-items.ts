import { hasCoordinates } from '@/features/common/map';
import type { Coordinates } from '@/utils/coordinates';

import type { Sale } from './market-status';

export type SoldPriceMapItem = {
  uprn: string;
  address: string;
  location: { coordinates: Coordinates };
  lastSale?: Sale;
};

type Placeable = {
  uprn: string;
  address: { fullAddress?: string | null; latitude?: number | null; longitude?: number | null } | null;
  history?: { historicSales: readonly Sale[] | null } | null;
};

/** Nothing for a property that cannot be placed, or named. */
export function mapPropertyData({ uprn, address, history }: Placeable): SoldPriceMapItem | undefined {
  if (!uprn || !address?.fullAddress || !hasCoordinates(address)) return undefined;
  return {
    uprn,
    address: address.fullAddress,
    location: { coordinates: { latitude: address.latitude, longitude: address.longitude } },
    lastSale: history?.historicSales?.[0],
  };
}
