import { SCREEN } from '@/navigation';
import { AmplitudeFlag, isFlagOn, type FeatureFlag } from '@/services/flags';

const GATES: Partial<Record<string, FeatureFlag>> = {
  [SCREEN.NOTIFICATION_PREFERENCES]: AmplitudeFlag.NOTIFICATION_CENTRE,
  [SCREEN.SAVED_SEARCH_NOTIFICATIONS]: AmplitudeFlag.NOTIFICATION_CENTRE,
  [SCREEN.MY_HOME_NOTIFICATIONS]: AmplitudeFlag.NOTIFICATION_CENTRE,
  [SCREEN.APPEARANCE]: AmplitudeFlag.DARK_MODE,
  [SCREEN.SEARCH_PREFERENCES]: AmplitudeFlag.NEW_SEARCH_SCREEN_V3,
};

/** False for a route whose experiment is off. */
export function isRouteAvailable(name: string) {
  const flag = GATES[name];
  return flag === undefined || isFlagOn(flag);
}
