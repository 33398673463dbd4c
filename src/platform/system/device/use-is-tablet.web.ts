import { useSyncExternalStore } from 'react';

// A low window without a mouse is a phone on its side, which stays a phone as it does on Android.
const wideWindow = window.matchMedia('(min-width: 700px) and ((min-height: 480px) or (pointer: fine))');

// Kept here, because asking the query on every render may force a layout.
let isWide = wideWindow.matches;
wideWindow.addEventListener('change', ({ matches }) => (isWide = matches));

function subscribe(listener: () => void) {
  wideWindow.addEventListener('change', listener);
  return () => wideWindow.removeEventListener('change', listener);
}

/** A window is a tablet for as long as it is wide. */
export const useIsTablet = () => useSyncExternalStore(subscribe, () => isWide);
