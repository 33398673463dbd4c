import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useSyncExternalStore } from 'react';

import { createListeners } from '@/utils/listeners';

type Screen = object | undefined;

/** Those with a form that is on its way to the server. A sheet stands outside all screens. */
const sending: Screen[] = [];
const changes = createListeners();

export const areFieldsHeld = (screen: Screen) => sending.includes(screen);

/** Until a form has been answered its fields show what was sent. A change would be lost with the form as it closes. */
export function useHeldFields(isSending: boolean): void {
  const screen = use(NavigationContext);
  useEffect(() => {
    if (!isSending) return;
    sending.push(screen);
    changes.notify();
    return () => {
      sending.splice(sending.indexOf(screen), 1);
      changes.notify();
    };
  }, [isSending, screen]);
}

export function useIsFieldHeld(): boolean {
  const screen = use(NavigationContext);
  return useSyncExternalStore(changes.subscribe, () => areFieldsHeld(screen));
}
