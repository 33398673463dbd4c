import type { ExpoConfig } from 'expo/config';

const BRAND_COLOR = '#8046f1';

const config: ExpoConfig = {
  name: 'Quarvo',
  slug: 'quarvo',
  version: '1.0.0',
  scheme: 'quarvo',
  platforms: ['android', 'web'],
  // Phones are locked upright at start-up; tablets turn freely.
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/png/app-icon.png',
  android: {
    package: 'uk.co.quarvo.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './src/assets/png/adaptive-icon.png', backgroundColor: BRAND_COLOR },
    // The native project cannot be generated without this file. With the placeholder, Firebase stays off.
    googleServicesFile:
      process.env.GOOGLE_SERVICES_FILE ?? './android-setup/google-services.placeholder.json',
  },
  web: { output: 'single', favicon: './src/assets/png/favicon.png' },
  plugins: [
    '@react-native-firebase/app',
    'expo-font',
    'expo-image',
    'expo-secure-store',
    'expo-web-browser',
    'react-native-edge-to-edge',
    ['expo-location', { isAndroidBackgroundLocationEnabled: false }],
    [
      'expo-splash-screen',
      { image: './src/assets/png/splash-icon.png', imageWidth: 160, backgroundColor: BRAND_COLOR },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY }],
  ],
};

export default config;
