import { isFlagOn } from '@/services/flags';

import type { RouteRow } from './area';

/** False for a route whose experiment is off. */
export function isRouteAvailable({ flag }: Pick<RouteRow, 'flag'>) {
  return flag === undefined || isFlagOn(flag);
}
