import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

import { navigationRef } from '@/navigation';
import { useShownUprn } from '@/services/current-user';

import { getRecordName } from './record';
import { getWhereabouts, isOnShow } from './whereabouts';

/**
 * For after a request: whether the user still has before them what they acted on. That is the caller, with the record
 * that its screen showed when the handler was made. A sheet stands outside all screens, and is drawn anew for each
 * record.
 */
export function useWhereabouts() {
  const route = use(NavigationRouteContext);
  // My Home's record does not stand in its route.
  useShownUprn();
  const whereabouts = getWhereabouts(route);
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);

  const isHere = () => isDrawn.current && (!route || isOnShow(whereabouts));

  return {
    /** Tells the record of one press from that of the next. */
    record: whereabouts?.record,
    /** For somebody who looks at something else by then. */
    getRecordName: () => route && getRecordName(route),
    isHere,
    /** Waits for a user who looks at something else, and gives up on one who has left this screen. */
    onceHere(leadOn: () => void): void {
      if (isHere()) return leadOn();
      if (!isDrawn.current) return;
      const stopWaiting = navigationRef.addListener('state', () => {
        if (isDrawn.current && !isHere()) return;
        stopWaiting();
        if (isDrawn.current) leadOn();
      });
    },
  };
}
