export const IS_DEV = __DEV__;

/** Marks the build that `npm start` serves; release builds hold none of the demo's aids. */
export const IS_DEMO = process.env.EXPO_PUBLIC_DEMO === '1';

const ENVIRONMENTS = ['development', 'sandbox', 'production'] as const;
export type AppEnvironment = (typeof ENVIRONMENTS)[number];

const defaultEnvironment = IS_DEV ? 'development' : IS_DEMO ? 'sandbox' : 'production';

export const APP_ENVIRONMENT: AppEnvironment =
  ENVIRONMENTS.find((name) => name === process.env.EXPO_PUBLIC_APP_ENVIRONMENT) ?? defaultEnvironment;

/** The source branch this build was made from. */
export const branch = { branch: process.env.EXPO_PUBLIC_BRANCH || 'main' };

export const APPLICATION_ID = process.env.EXPO_PUBLIC_APPLICATION_ID || 'uk.co.quarvo.app';
