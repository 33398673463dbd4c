import { useEffect, useState } from 'react';

import { adsClient, type LoadedAd, type NativeAdRequest } from '@/platform/vendors/ads';
import { isDeepEqual } from '@/utils/equal';
import { logger } from '@/utils/logger';

import type { AdSlotInputs } from '../types';
import { calculateExpectedAdHeight } from './ad-height';
import { useAdConsent, useGamPpid } from './gam-ppid';
import { convertGAMAdToNativeAd, customTemplateIds, type NativeAdContent } from './templates';

export type HeldAd = {
  content: NativeAdContent;
  height: number;
  /** Only the first call counts. */
  recordImpression(): void;
  performClick(assetKey: string): void;
  release(): void;
};

function buildRequest(
  { adUnitId, adAnalytics: search, slot, slotPosition, correlator }: AdSlotInputs,
  isPersonalised: boolean,
  publisherProvidedID: string | undefined,
): NativeAdRequest {
  const customTargeting = {
    ...(search && {
      region_name: search.region_name,
      postal_area: search.postal_area,
      outcodes: search.outcodes.join(','),
      area_name: search.area_name,
      ...(search.price_min ? { price_min: search.price_min } : {}),
      ...(search.price_max ? { price_max: search.price_max } : {}),
    }),
    ...(slot && { slot }),
    ...(slotPosition !== undefined && { slot_position: String(slotPosition) }),
  };
  return {
    adUnitId,
    isPersonalised,
    targeting: {
      customTargeting,
      ...(publisherProvidedID && { publisherProvidedID }),
      ...(correlator && { correlator }),
    },
    customTemplateIds,
  };
}

function hold(loaded: LoadedAd): HeldAd | null {
  const content = convertGAMAdToNativeAd(loaded);
  if (!content) return null;

  let isCounted = false;
  return {
    content,
    height: calculateExpectedAdHeight(content),
    recordImpression() {
      if (!isCounted) loaded.recordImpression();
      isCounted = true;
    },
    performClick: (assetKey) => void loaded.performClick(assetKey).catch(logger.captureException),
    release: loaded.release,
  };
}

/** Never rejects, and releases an ad that it does not hand over. */
async function loadAd(request: NativeAdRequest): Promise<HeldAd | null> {
  let loaded: LoadedAd | null = null;
  let held: HeldAd | null = null;
  try {
    loaded = await adsClient.loadNativeAd(request);
    if (!loaded) throw new Error('No ad data received');
    held = hold(loaded);
  } catch (error) {
    logger.captureException(error);
  }
  if (!held) loaded?.release();
  return held;
}

/**
 * How high each slot of a list has been drawn; 0 for one that got no ad. A row that is recycled and comes back
 * takes the same room again, or it would shift the homes below it while the user scrolls up.
 */
const drawnHeights = new Map<string, number>();

function rememberHeight(request: NativeAdRequest, height: number) {
  if (request.targeting.correlator) drawnHeights.set(JSON.stringify(request), height);
}

/** Loads a slot's ad, again whenever the request would differ, and releases each ad when its time is over. */
export function useGamNativeAd(inputs: AdSlotInputs) {
  const wanted = buildRequest(inputs, useAdConsent(), useGamPpid());
  const lastHeight = drawnHeights.get(JSON.stringify(wanted));
  const canLoad = Boolean(inputs.adUnitId) && adsClient.isEnabled() && lastHeight !== 0;

  // An answer belongs to its request, so a recycled row drops the old ad before it is drawn again.
  const [{ request, ad }, setSlot] = useState<{ request: NativeAdRequest; ad?: HeldAd | null }>({
    request: wanted,
  });
  if (!isDeepEqual(request, wanted)) setSlot({ request: wanted });

  useEffect(() => {
    if (!canLoad) return;
    const answer = loadAd(request);
    void answer.then((held) => {
      if (!held) rememberHeight(request, 0);
      setSlot((slot) => (slot.request === request ? { request, ad: held } : slot));
    });
    return () => void answer.then((held) => held?.release());
  }, [canLoad, request]);

  return {
    ad: ad ?? null,
    loading: canLoad && ad === undefined,
    lastHeight,
    onDrawn(height: number) {
      // In the browser a covered screen measures 0.
      if (height > 0) rememberHeight(request, height);
    },
  };
}
