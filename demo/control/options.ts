/*
 * Collects what the control page can offer: accounts, chapters, screens, GraphQL operations,
 * services, flags and remote settings. Much of it is passed on from constants, but the operation
 * names are read from the .graphql files on each call, and the flags' labels and fallback values
 * are worked out here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { AmplitudeFlag, FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';
import { RemoteConfigurableFeature } from '@/services/remote-config/remote-configurable-feature';

import { DEMO_ACCOUNTS, DEMO_PASSCODE, DEMO_PASSWORD } from '../world/accounts';
import { STORAGE_LAYOUT } from './device';
import { CHAPTERS, SCREENS } from './guide';
import { SERVICES } from './service-routes';

const DOCUMENTS_DIRECTORY = path.join(__dirname, '../../src/graphql/documents');
/**
 * Matches the name after query or mutation at the start of a line: "query GetHome($id: ID!)" gives
 * GetHome. Indented or unnamed operations and fragments do not match.
 */
const OPERATION_NAME = /(?<=^(?:query|mutation) )\w+/gm;

/**
 * Typed as partial, so that a flag without an entry reads as undefined and falls back to
 * 'treatment' below.
 */
const SWITCH_VALUES: Partial<Record<AmplitudeFlag, string>> = FLAG_SWITCH_VALUES;

const QUICK_CHOICES: Partial<Record<RemoteConfigurableFeature, unknown[]>> = {
  [RemoteConfigurableFeature.MINIMUM_APP_VERSION]: ['0.0.0', '99.0.0'],
  [RemoteConfigurableFeature.DISPLAY_EXPERIAN_AD_UNITS]: [true, false],
  [RemoteConfigurableFeature.DISPLAY_IN_SEARCH_ADS]: [true, false],
};

function operationNames(): string[] {
  return readdirSync(DOCUMENTS_DIRECTORY, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .flatMap((file) => readFileSync(path.join(DOCUMENTS_DIRECTORY, file), 'utf8').match(OPERATION_NAME) ?? [])
    .sort((a, b) => a.localeCompare(b));
}

/** Everything that the page offers, taken from the app's own tables. */
export function describeOptions() {
  // Flag labels come from the enum's names: SEARCH_THIS_AREA turns into "Search this area". The
  // A/A test is spelled out, since that rule would give "A a test".
  return {
    accounts: DEMO_ACCOUNTS,
    chapters: CHAPTERS.map(({ title, hints }) => ({ title, hints })),
    screens: SCREENS,
    password: DEMO_PASSWORD,
    passcode: DEMO_PASSCODE,
    storage: STORAGE_LAYOUT,
    operations: operationNames(),
    services: SERVICES,
    flags: Object.entries(AmplitudeFlag).map(([name, key]) => ({
      name:
        key === AmplitudeFlag.A_A_TEST
          ? 'A/A test'
          : name.charAt(0) + name.slice(1).toLowerCase().replaceAll('_', ' '),
      key,
      isTheme: key === AmplitudeFlag.DARK_MODE,
      variant: SWITCH_VALUES[key] ?? 'treatment',
    })),
    remoteSettings: Object.values(RemoteConfigurableFeature).map((key) => ({
      key,
      quickChoices: QUICK_CHOICES[key] ?? [],
    })),
  };
}
