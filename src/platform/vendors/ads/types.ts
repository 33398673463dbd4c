export type NativeAdRequest = {
  adUnitId: string;
  /** Google personalises unless it is told not to. */
  isPersonalised: boolean;
  targeting: {
    customTargeting: Record<string, string | number>;
    publisherProvidedID?: string;
    /** Ties the ads of one list together. Android's library has no such option and goes without. */
    correlator?: string;
  };
  customTemplateIds: string[];
};

/** An ad that the SDK holds until it is released. Its assets have the names of its template's variables. */
export type LoadedAd = {
  adId: string;
  templateID: string;
  getText(assetKey: string): string | undefined;
  getImageURL(assetKey: string): string | undefined;
  recordImpression(): void;
  /** Counts the click and opens the advertiser's destination. */
  performClick(assetKey: string): Promise<void>;
  release(): void;
};

export type AdsClient = {
  /** False in a build without an ads application id. Nothing may be requested then. */
  isEnabled(): boolean;
  /** Rejects when the ad server has no ad. */
  loadNativeAd(request: NativeAdRequest): Promise<LoadedAd | null>;
  openDebugMenu(adUnitId: string): void;
};

export type BannerFailure = Error & { reason?: string };

export type FluidBannerProps = {
  adUnitId: string;
  /** A change loads the banner again. */
  isPersonalised: boolean;
  /** Called when the ad has loaded, and whenever its size changes. */
  onHeight: (height: number) => void;
  onFailure: (failure: BannerFailure) => void;
};
