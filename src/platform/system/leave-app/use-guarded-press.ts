import { useId } from 'react';

import { takePress } from './leave-app';

type Press<Event> = (event: Event) => unknown;

/** A control's press, which counts once when it leads out of the app, however often the user taps until that is covered. */
export function useGuardedPress<Event>(onPress: Press<Event> | null | undefined): Press<Event> | undefined {
  const control = useId();
  if (!onPress) return undefined;
  return (event) => {
    if (takePress(control)) onPress(event);
  };
}
