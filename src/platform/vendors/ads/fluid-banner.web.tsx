import { useEffect, useState, type CSSProperties } from 'react';
import { View } from 'react-native';

import { useLatest } from '@/utils/hooks';

import { clickDemoAd, requestDemoAd, type DemoBanner } from './demo-ad-server';
import type { FluidBannerProps } from './types';

/** Draws what would be the advertiser's own markup, so it takes nothing from the app's theme. */
export function FluidBanner({ adUnitId, isPersonalised, onHeight, onFailure }: FluidBannerProps) {
  const [ad, setAd] = useState<DemoBanner>();
  const latestOnFailure = useLatest(onFailure);

  useEffect(() => {
    let isShown = true;
    requestDemoAd('banner', { adUnitId, isPersonalised }).then(
      (served) => {
        if (isShown) setAd(served);
      },
      (failure) => {
        if (isShown) latestOnFailure.current(failure);
      },
    );
    return () => {
      isShown = false;
    };
  }, [adUnitId, isPersonalised, latestOnFailure]);

  if (!ad) return null;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // A covered screen measures 0, which is not a new size.
        if (layout.height > 0) onHeight(layout.height);
      }}
    >
      <button
        type="button"
        data-focus-ring="inside"
        style={{ ...BANNER, background: ad.colour }}
        onClick={() => void clickDemoAd(ad)}
      >
        <small>Advertisement</small>
        <strong style={{ fontSize: 20 }}>{ad.headline}</strong>
        <span>{ad.text}</span>
        <u style={{ marginTop: 'auto' }}>{ad.action}</u>
      </button>
    </View>
  );
}

const BANNER: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'flex-start',
  gap: 6,
  minHeight: 190,
  padding: 20,
  border: 0,
  color: '#fff',
  font: '15px/1.4 system-ui, sans-serif',
  textAlign: 'left',
  cursor: 'pointer',
};
