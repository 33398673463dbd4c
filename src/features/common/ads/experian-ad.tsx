import { View } from 'react-native';

import type { ExperianAdProps } from './types';
import { useAdViews } from './use-ad-views';

export const NEW_EXPERIAN_AD_HEIGHT = 190;

/** The partner's text-link banner. Without a unit, or without an ad to show, it takes no room. */
export function ExperianAd(props: ExperianAdProps) {
  return props.adUnitId ? <LateBanner key={props.adUnitId} {...props} /> : null;
}

function LateBanner(props: ExperianAdProps) {
  const views = useAdViews();
  if (views === null) return null;
  return views ? (
    <views.PartnerBanner {...props} />
  ) : (
    <View style={[{ height: NEW_EXPERIAN_AD_HEIGHT }, props.style]} />
  );
}
