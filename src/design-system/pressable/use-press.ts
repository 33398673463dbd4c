import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useState } from 'react';

import { takePress } from '@/platform/system/leave-app';
import { useLatest } from '@/utils/hooks';
import { isLastPressed, isMeant, type Control } from '@/utils/second-tap';

import { areFieldsHeld } from './held-fields';
import { useStillArea } from './still-area';
import { useWaiting } from './waiting-area';

type Options = {
  name?: string;
  isField?: boolean;
};

/** A press that counts only on the screen in front, when it means what it has hit, and once when it leads out of the app. */
export function usePress<Event>(
  onPress: ((event: Event) => unknown) | null | undefined,
  { name, isField }: Options = {},
) {
  const navigation = use(NavigationContext);
  const [control] = useState<Control>(() => ({ since: 0 }));
  const area = useStillArea();
  const waiting = useWaiting();
  const latest = useLatest(onPress);

  useLayoutEffect(() => {
    Object.assign(control, { name, since: Date.now() });
  }, [control, name]);

  if (!onPress) return undefined;
  const isOpen = () => navigation?.isFocused() !== false && !(isField && areFieldsHeld(navigation));
  return (event: Event) => {
    if (!isOpen()) return;
    if (!isMeant(event, control, area?.movedAt) || !takePress(control)) return;
    if (!waiting?.isWaiting) return void onPress(event);
    waiting.press = () => isOpen() && isLastPressed(control) && latest.current?.(event);
  };
}
