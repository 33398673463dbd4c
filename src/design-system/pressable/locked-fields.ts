import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useSyncExternalStore } from 'react';

import { createListeners } from '@/utils/listeners';

type Screen = object | undefined;

/** The screens of all forms that are being sent. A sheet stands outside all screens. */
const sending: Screen[] = [];
const changes = createListeners();

export const areFieldsLocked = (screen: Screen) => sending.includes(screen);

/** Locks all fields of the screen while its form is sent. A change would be lost, as the form closes with the answer. */
export function useLockFields(isSending: boolean): void {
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

export function useAreFieldsLocked(): boolean {
  const screen = use(NavigationContext);
  return useSyncExternalStore(changes.subscribe, () => areFieldsLocked(screen));
}
