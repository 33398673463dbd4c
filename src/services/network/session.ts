import { getItem, initSessionStorage, removeItem, SESSION_KEYS, setItem } from '@/storage';
import { isRecord, tryParseJSON } from '@/utils/json';

/** A value that the server did not issue is missing. */
export type Session = Partial<Record<(typeof SESSION_KEYS)[number], string>>;

let endedSessions = 0;

/** Read afresh on each call, so the next request follows a sign-in or a sign-out at once. */
export async function getSession(): Promise<Session | undefined> {
  await initSessionStorage();
  const entries = SESSION_KEYS.map((key) => [key, getItem<string>(key)]).filter(([, value]) => value);
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** Keeps the session that a sign-in answered with. It replaces the old one whole. */
export function storeSessionFrom(response: Response): void {
  const session = tryParseJSON(response.headers.get('x-quarvo-session'));
  if (!isRecord(session)) return;
  for (const key of SESSION_KEYS) {
    const value = session[key];
    setItem(key, typeof value === 'string' ? value : undefined);
  }
}

export function clearSession(): void {
  endedSessions += 1;
  SESSION_KEYS.forEach((key) => removeItem(key));
}

/** Gives a test of whether the session has been cleared since this call. */
export function watchSession(): () => boolean {
  const endedBefore = endedSessions;
  return () => endedSessions !== endedBefore;
}
