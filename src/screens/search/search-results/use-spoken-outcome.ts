import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { ListingSearch } from '@/features/search/results';
import { announceOnceSettled } from '@/platform/ui/screen-reader';

import { describeOutcome } from './outcome';

/**
 * Tells a screen reader what a search has brought, once its first page has been answered. Neither a further page nor a
 * newer list in place of an old one is told, and nothing once the user is elsewhere.
 */
export function useSpokenOutcome(answer: ListingSearch, hasMatches: boolean): void {
  const navigation = useNavigation();
  const isAnswered = !answer.loading || answer.isRenewing;

  const announce = useEffectEvent(() => {
    const outcome = describeOutcome(answer, hasMatches);
    return outcome && navigation.isFocused() ? announceOnceSettled(outcome) : undefined;
  });

  useEffect(() => {
    if (!isAnswered) return undefined;
    const callOff = announce();
    if (!callOff) return undefined;
    const stopListening = navigation.addListener('blur', callOff);
    return () => {
      callOff();
      stopListening();
    };
  }, [isAnswered, navigation]);
}
