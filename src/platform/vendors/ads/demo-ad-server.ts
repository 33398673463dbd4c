import { API_ORIGIN } from '@/config';
import { openExternalLink } from '@/platform/system/external-link';
import { reportToDemo } from '@/platform/vendors/demo-services';
import { delay } from '@/utils/async';

// The other side of this is demo/ads.

type Served = { adId: string; clickUrl: string };

type DemoNativeAd = Served & {
  templateID: string;
  texts: Record<string, string>;
  images: Record<string, string>;
};

export type DemoBanner = Served & { headline: string; text: string; action: string; colour: string };

type Ads = { native: DemoNativeAd; banner: DemoBanner };

export async function requestDemoAd<Kind extends keyof Ads>(kind: Kind, request: object): Promise<Ads[Kind]> {
  const response = await fetch(`${API_ORIGIN}/demo/services/ad-server/${kind}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(request),
  });
  if (!response.ok) throw new Error(`The ad server answered with status ${response.status}`);

  const { ad, delayMs }: { ad: Ads[Kind] | null; delayMs: number } = await response.json();
  // A slow answer is held back here: hanging requests would take the connections that the photos need.
  if (delayMs) await delay(delayMs);
  if (!ad) throw new Error('No ad to show from all configured ad networks.');
  return ad;
}

export async function clickDemoAd({ adId, clickUrl }: Served, assetKey?: string): Promise<void> {
  reportToDemo('ads', 'Ad clicked', { adId, assetKey });
  await openExternalLink({ type: 'url', url: clickUrl });
}
