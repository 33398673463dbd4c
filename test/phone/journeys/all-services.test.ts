import { PRODUCT_HOST } from '../device/network';
import { expect, test } from '../support';

/** Outside services start only with their keys, which neither the browser nor Jest ever has. */
const KEYS = {
  EXPO_PUBLIC_DEMO: '0',
  EXPO_PUBLIC_API_ORIGIN: `https://${PRODUCT_HOST}`,
  EXPO_PUBLIC_SENTRY_DSN: 'https://key@sentry.quarvo.test/1',
  EXPO_PUBLIC_RUDDERSTACK_WRITE_KEY: 'key',
  EXPO_PUBLIC_RUDDERSTACK_DATA_PLANE_URL: 'https://rudderstack.quarvo.test',
  EXPO_PUBLIC_AMPLITUDE_API_KEY: 'key',
  EXPO_PUBLIC_AMPLITUDE_DEPLOYMENT_KEY: 'client-key',
  EXPO_PUBLIC_ITERABLE_API_KEY: 'key',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: 'key',
  EXPO_PUBLIC_ADS_APP_ID: 'ca-app-pub-1~2',
};

/** For each, a native method that it calls once it works. */
const SERVICES = {
  Sentry: 'RNSentry.initNativeSdk',
  RudderStack: 'RNRudderSdkModule.track',
  Firebase: 'NativeRNFBTurboConfig.fetchAndActivate',
  Iterable: 'RNIterableAPI.initializeWithApiKey',
  Amplitude: 'AmplitudeReactNative.getLegacySessionData',
  "Google's ads": 'RNGoogleMobileAdsNativeModule.loadCustomNative',
};

const VISITED = [
  '/listing-details?listingId=70000001',
  '/house-prices',
  '/my-home',
  '/account',
  '/for-sale/property/oxford/',
];

test('the app runs with every outside service switched on', async ({ takePhone }) => {
  const phone = await takePhone({ build: KEYS });
  await phone.launch();
  for (const address of VISITED) {
    await phone.open(address);
    await phone.scroll();
  }
  // An ad is asked for when its place in the list comes into view.
  await phone.scroll();

  for (const [service, method] of Object.entries(SERVICES))
    expect([...phone.app.calls], `${service} is in use`).toContain(method);
});

test('no session replay shows where the user lives', async ({ takePhone }) => {
  const phone = await takePhone({ build: KEYS, account: 'owner' });
  const namesHome = (text: string) => text.includes('27 Cricket Road');
  await phone.launch();

  for (const address of [
    '/house-prices',
    '/local-market-insights',
    '/buyer-demand?uprn=105',
    '/remortgage-data-capture?uprn=105',
  ]) {
    await phone.open(address);
    expect(phone.texts().some(namesHome), `${address} names the home`).toBe(true);
    expect(phone.textsInReplay().filter(namesHome), address).toEqual([]);
  }
});
