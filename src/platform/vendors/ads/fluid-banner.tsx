import { getLibrary } from './library';
import type { FluidBannerProps } from './types';

// A new list would make the library load the ad again.
const SIZES = ['FLUID'];

export function FluidBanner({ adUnitId, onHeight, onFailure }: FluidBannerProps) {
  const { GAMBannerAd } = getLibrary();
  const reportHeight = ({ height }: { height: number }) => onHeight(height);

  return (
    <GAMBannerAd
      unitId={adUnitId}
      sizes={SIZES}
      onAdLoaded={reportHeight}
      onSizeChange={reportHeight}
      onAdFailedToLoad={onFailure}
    />
  );
}
