/*
 * Shows the partner's banner in a frame that follows the height of its ad, starting from the
 * height reserved while the code loads. A failure closes the frame, and is reported unless it only
 * means that there was no ad.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { adsClient, FluidBanner, type BannerFailure } from '@/platform/vendors/ads';
import { useKeptState } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { NEW_EXPERIAN_AD_HEIGHT } from '../experian-ad';
import type { ExperianAdProps } from '../types';
import { useAdConsent } from './gam-ppid';

const EVERYDAY_ENDINGS = [
  'No ad to show from all configured ad networks.',
  'an invalid response was received from the ad server.',
];

// Android's SDK words an empty answer in several ways, but always gives it this reason.
const isEveryday = ({ message, reason }: BannerFailure) =>
  reason?.endsWith('no-fill') || EVERYDAY_ENDINGS.some((ending) => message.endsWith(ending));

export function PartnerBanner({ adUnitId, style }: ExperianAdProps) {
  const [height, setHeight] = useKeptState('partner ad height', NEW_EXPERIAN_AD_HEIGHT);
  const isPersonalised = useAdConsent();
  // Stands after the hooks, which must run in the same order on each render.
  if (!adsClient.isEnabled()) return null;

  function collapse(failure: BannerFailure) {
    if (!isEveryday(failure)) logger.captureException(failure);
    // At 0 the caller's style is dropped too, and its margins with it. The banner stays mounted,
    // so a later height can open the frame again.
    setHeight(0);
  }

  return (
    <View testID="experian-ad" style={[styles.frame, { height }, height > 0 && style]}>
      <FluidBanner
        adUnitId={adUnitId}
        isPersonalised={isPersonalised}
        onHeight={setHeight}
        onFailure={collapse}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ radii }) => ({
  frame: { alignSelf: 'stretch', minWidth: 250, overflow: 'hidden', borderRadius: radii[500] },
}));
