import type { StyleProp, ViewStyle } from 'react-native';

export const GamAdSlot = { LSRP_INLINE: 'lsrp_inline' } as const;
export type GamAdSlot = (typeof GamAdSlot)[keyof typeof GamAdSlot];

/** What the ad server is told about a search. */
export type AdAnalytics = {
  region_name: string;
  postal_area: string;
  outcodes: readonly string[];
  area_name: string;
  price_min?: string | number | null;
  price_max?: string | number | null;
};

export type AdSlotInputs = {
  adUnitId: string;
  adAnalytics?: AdAnalytics;
  slot?: GamAdSlot;
  /** The ad's number in its list, from 1. */
  slotPosition?: number;
  /** Shared by all ads of one search. */
  correlator?: string;
};

/** An ad's margins go here, so that they vanish with it. */
type Spacing = { style?: StyleProp<ViewStyle> };

export type NativeAdProps = AdSlotInputs & Spacing & { isVisible: boolean };

export type ExperianAdProps = Spacing & { adUnitId: string };
