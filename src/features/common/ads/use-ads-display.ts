import { useMemo } from 'react';

import { useIsTablet } from '@/platform/system/device';
import { getValue, RemoteConfigurableFeature as Feature } from '@/services/remote-config';

import { toAdUnit } from './to-ad-unit';

const CAROUSEL_INDEX = 3;

/** Each answers whether its row follows the listing with this index, counted over listings only. */
export type AdPlacement = Record<
  'shouldInjectAd' | 'shouldInjectExperianAd' | 'shouldInjectNewHomesExperiment',
  (index: number) => boolean
>;

type Filters = { section?: string | null; newHomes?: string | null };

function getMarket({ section, newHomes }: Filters) {
  if (newHomes === 'only') return 'new_homes';
  return section === 'for-sale' ? 'for_sale' : 'to_rent';
}

const getAdUnitForFilter = (filters: Filters) => toAdUnit(getValue(Feature.AD_UNIT_IDS)[getMarket(filters)]);

const getExperianAdUnitForFilter = (filters: Filters) =>
  toAdUnit(getValue(Feature.EXPERIAN_LSRP_AD_UNIT_CONFIG)[`${getMarket(filters)}_unit_id`]);

const getHousePricesAdUnit = () =>
  toAdUnit(getValue(Feature.EXPERIAN_LSRP_AD_UNIT_CONFIG).house_prices_unit_id);

/** Where the ads of a list stand, and their units. The record stays the same for as long as the rules do. */
export function useAdsDisplay(expectsCarousel = false) {
  const isPhone = !useIsTablet();
  const showsAds = isPhone && getValue(Feature.DISPLAY_IN_SEARCH_ADS);
  const showsPartner = isPhone && getValue(Feature.DISPLAY_EXPERIAN_AD_UNITS);
  const showsCarousel = isPhone && expectsCarousel;

  // The carousel takes the place of one listing in the rhythm.
  const shift = expectsCarousel ? 1 : 0;
  const positions = getValue(Feature.SEARCH_ADVERT_DISPLAY_INTERVAL);
  const { first, interval } = positions;
  const second = positions.second - shift;
  const partnerIndex = getValue(Feature.EXPERIAN_LSRP_AD_UNIT_CONFIG).index - shift;

  return useMemo(() => {
    // An interval of 0, or one that is no number, leaves a remainder of NaN and so never repeats.
    const isRepeat = (index: number) => index > second && (index - second) % interval === 0;
    const placement: AdPlacement = {
      shouldInjectAd: (index) => showsAds && (index === first || index === second || isRepeat(index)),
      shouldInjectExperianAd: (index) => showsPartner && index === partnerIndex,
      shouldInjectNewHomesExperiment: (index) => showsCarousel && index === CAROUSEL_INDEX,
    };
    return { ...placement, getAdUnitForFilter, getExperianAdUnitForFilter, getHousePricesAdUnit };
  }, [showsAds, showsPartner, showsCarousel, first, second, interval, partnerIndex]);
}
