import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

import { navigationRef } from '@/navigation';
import { useShownUprn } from '@/services/current-user';

import { getRecordName } from './record';
import { getWhereabouts, isOnShow } from './whereabouts';

/**
 * After a request, tells whether the user still looks at what they acted on: this component, on a screen that shows the
 * same record as when the handler was made. A sheet stands outside all screens, and is drawn anew for each record.
 */
export function useWhereabouts() {
  const route = use(NavigationRouteContext);
  // Draws this again when My Home shows another property, which its route does not tell.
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
    /** Names the record in a toast that comes when the user looks at something else. */
    getRecordName: () => route && getRecordName(route),
    isHere,
    /** Runs `leadOn` as soon as the user looks at this again, or never if they have left the screen. */
    onceHere(leadOn: () => void): void {
      if (isHere()) return leadOn();
      if (!isDrawn.current) return;
      const stopWaiting = navigationRef.addListener('state', () => {
        if (!isDrawn.current) return stopWaiting();
        if (!isHere()) return;
        stopWaiting();
        leadOn();
      });
    },
  };
}
