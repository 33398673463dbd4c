import { getValue, RemoteConfigurableFeature as Feature } from '@/services/remote-config';

import { toAdUnit } from './to-ad-unit';

const UNIT_OF_SECTION = new Map<unknown, 'for_sale' | 'new_homes' | 'house_prices'>([
  ['for-sale', 'for_sale'],
  ['new-homes', 'new_homes'],
  ['house-prices', 'house_prices'],
]);

/** The partner ad of a listing's or a property's own page. Its unit is empty while those ads are off. */
export function useExperianAdDisplay(section?: string | null): { id: string } {
  if (!getValue(Feature.DISPLAY_EXPERIAN_AD_UNITS)) return { id: '' };

  const units = getValue(Feature.EXPERIAN_LDP_AD_UNIT_CONFIG);
  return { id: toAdUnit(units[UNIT_OF_SECTION.get(section) ?? 'to_rent']) };
}
