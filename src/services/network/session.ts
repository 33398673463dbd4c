import {
  getItem,
  initSessionStorage,
  removeItem,
  SESSION_KEYS,
  setItem,
  storage,
  StorageKeys,
} from '@/storage';
import { isRecord, tryParseJSON } from '@/utils/json';
import { createListeners } from '@/utils/listeners';

const { QUARVO_ACCESS_TOKEN, REGISTERED_PUSH_TOKEN, ENDED_SESSIONS, IS_PUSH_TOKEN_SPENT } = StorageKeys;

/** A value that the server did not issue is missing. */
export type Session = Partial<Record<(typeof SESSION_KEYS)[number], string>>;

/** It holds what the server needs to end it too, whoever is signed in by then. */
export type EndedSession = { credentials: Session; pushToken: string | null };

const changes = createListeners();
let isOpen = false;
let begunSessions = 0;
let endedSessions = 0;

/** Calls the listener whenever a session has begun or ended on this phone. */
export const onSessionChange = changes.subscribe;

function readSession(): Session | undefined {
  const entries = SESSION_KEYS.map((key) => [key, getItem<string>(key)]).filter(([, value]) => value);
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** Read afresh on each call, so the next request follows a sign-in or a sign-out at once. */
export async function getSession(): Promise<Session | undefined> {
  // Once open it is read at the call, so that the event of a sign-out still names the session.
  if (!isOpen) await initSessionStorage();
  isOpen = true;
  return readSession();
}

/** Alerts of the session go to this phone's push token, which no other session may take over. */
function leavePushToken(): void {
  removeItem(REGISTERED_PUSH_TOKEN);
  storage.set(IS_PUSH_TOKEN_SPENT, true);
}

/** Keeps the session that a sign-in answered with. It replaces the old one whole. */
export function storeSessionFrom(response: Response): void {
  const session = tryParseJSON(response.headers.get('x-quarvo-session'));
  if (!isRecord(session)) return;

  const earlierToken = getItem(QUARVO_ACCESS_TOKEN);
  for (const key of SESSION_KEYS) {
    const value = session[key];
    setItem(key, typeof value === 'string' ? value : undefined);
  }
  if (earlierToken === getItem(QUARVO_ACCESS_TOKEN)) return;
  begunSessions += 1;
  if (earlierToken) leavePushToken();
  changes.notify();
}

export function clearSession(): void {
  endedSessions += 1;
  SESSION_KEYS.forEach((key) => removeItem(key));
}

/**
 * Takes the session off the phone at once. What the server has to hear of it is stored before, so that
 * neither a lost connection nor a closed app brings the user back.
 */
export function endSession(): void {
  const credentials = readSession();
  if (credentials) {
    const ended: EndedSession = { credentials, pushToken: getItem<string>(REGISTERED_PUSH_TOKEN) };
    storeEndedSessions([...getEndedSessions(), ended]);
    leavePushToken();
  }
  clearSession();
  changes.notify();
}

/** Those that the server has not heard of yet. */
export function getEndedSessions(): EndedSession[] {
  return tryParseJSON<EndedSession[]>(getItem<string>(ENDED_SESSIONS)) ?? [];
}

function storeEndedSessions(sessions: EndedSession[]): void {
  setItem(ENDED_SESSIONS, sessions.length > 0 ? JSON.stringify(sessions) : undefined);
}

export function forgetEndedSession({ credentials }: EndedSession): void {
  const isOther = (other: EndedSession) => other.credentials.quarvoat !== credentials.quarvoat;
  storeEndedSessions(getEndedSessions().filter(isOther));
}

/** Gives a test of whether the session has been cleared since this call. */
export function watchSession(): () => boolean {
  const endedBefore = endedSessions;
  return () => endedSessions !== endedBefore;
}

/** Gives a test of whether somebody has signed in since this call. */
export function watchSignIn(): () => boolean {
  const begunBefore = begunSessions;
  return () => begunSessions !== begunBefore;
}
