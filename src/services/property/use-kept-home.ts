import { useState } from 'react';

/** For a form about a home. A sign-out empties the cache, and would take the form along with what was entered. */
export function useKeptHome<Home extends { uprn: string }>(
  home: Home | null | undefined,
  uprn: string,
): Home | undefined {
  const [kept, setKept] = useState(home);
  if (home && home !== kept) setKept(home);
  if (home) return home;
  // The server's answer that there is no such home.
  if (home === null) return undefined;
  return kept?.uprn === uprn ? kept : undefined;
}
