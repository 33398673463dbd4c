import type { FeatureFlag } from '@/services/flags/amplitude-flag';

import type { Fault } from '../../server';
import type { DemoAccount } from '../../world/accounts';

interface GuideScreen {
  name: string;
  address: string;
  /** Signed out without one. */
  account?: DemoAccount['name'];
  /** The experiments that are on; all others are off. */
  flags?: FeatureFlag[];
  /** Remote settings by key, each as JSON. */
  remoteConfig?: Record<string, string>;
  /** What goes wrong, by operation or service. */
  switches?: Record<string, Fault>;
}

/** One area of the app, as /demo shows it to a newcomer. */
export interface Chapter {
  title: string;
  screens: GuideScreen[];
  /** What one could not guess: the addresses, postcodes and homes that show something special. */
  hints?: string[];
}

/** The address of a screen that needs records to open. `src/dev-tools/screen-samples` has its opener. */
export const sample = (name: string) => `/sample?of=${name}`;
