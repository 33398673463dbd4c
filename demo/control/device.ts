import { AmplitudeFlag, FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';
import { isRecord } from '@/utils/json';

import { createSession, readSession } from '../api/sessions';
import { HttpError, type Sandbox } from '../server';
import { DEMO_ACCOUNTS } from '../world/accounts';
import { flagsIn } from './settings';

const THEMES = ['light', 'dark', 'system'];

/**
 * The browser build keeps its key-value stores in `localStorage` under "quarvo/<store>/<key>", each
 * value as JSON. A record is a JSON text to its store, and so is encoded twice.
 */
export const STORAGE_LAYOUT = {
  all: 'quarvo/',
  session: 'quarvo/session/',
  /** What the app itself forgets, besides the session, when its user signs out. */
  ofUser: ['quarvo/default/apollo-my-home-uprn'],
  consent: 'quarvo/default/cookie-preference',
  theme: 'quarvo/default/app.theme-scheme',
  followUpStamp: 'quarvo/default/last-follow-up-form-session',
};

const encodeRecord = (value: unknown) => JSON.stringify(JSON.stringify(value));

const ONBOARDED = {
  [STORAGE_LAYOUT.consent]: encodeRecord({
    necessary: true,
    personalised: true,
    advertising: true,
  }),
  'quarvo/default/is-user-onboarded': encodeRecord(true),
};

function sessionEntries(name: unknown) {
  const account = DEMO_ACCOUNTS.find((candidate) => candidate.name === name);
  if (!account) {
    throw new HttpError(400, `"account" is one of ${DEMO_ACCOUNTS.map((known) => known.name).join(', ')}.`);
  }
  const tokens = Object.entries(createSession(account.userId));
  return Object.fromEntries(
    tokens.map(([key, token]) => [STORAGE_LAYOUT.session + key, JSON.stringify(token)]),
  );
}

function themeEntry(theme: unknown) {
  if (!THEMES.some((known) => known === theme)) {
    throw new HttpError(400, `"theme" is one of ${THEMES.join(', ')}.`);
  }
  return { [STORAGE_LAYOUT.theme]: encodeRecord({ isEnabled: true, preferredTheme: theme }) };
}

/** The storage of a device in the given state. A theme also turns on the flag that it depends on. */
export function prepareDevice(sandbox: Sandbox, { account, theme, firstRun }: Record<string, unknown>) {
  const localStorage: Record<string, string> = {
    ...(firstRun ? {} : ONBOARDED),
    ...(account ? sessionEntries(account) : {}),
    ...(theme ? themeEntry(theme) : {}),
  };
  if (theme) flagsIn(sandbox).set(AmplitudeFlag.DARK_MODE, FLAG_SWITCH_VALUES[AmplitudeFlag.DARK_MODE]);
  return { localStorage };
}

/** The other way round: the demo account and the theme that a device's storage holds. */
export function describeDevice({ localStorage }: Record<string, unknown>) {
  const stored = (key: string) => String(isRecord(localStorage) ? localStorage[key] : '');
  const session = readSession({
    'x-quarvo-psid': stored(`${STORAGE_LAYOUT.session}quarvopsid`).slice(1, -1),
  });
  return {
    account: DEMO_ACCOUNTS.find(({ userId }) => userId === session?.userId)?.name ?? null,
    theme: THEMES.find((theme) => stored(STORAGE_LAYOUT.theme).includes(theme)) ?? 'light',
  };
}
