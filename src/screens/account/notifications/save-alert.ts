import {
  addAlert,
  editAlert,
  readCachedAlerts,
  reloadSavedSearches,
  type AlertChange,
} from '@/features/account/alerts';
import { getErrorKind } from '@/services/network';
import { logger } from '@/utils/logger';

/** Never rejects; true once the change is stored. */
export async function saveAlert(change: AlertChange): Promise<boolean> {
  const { searchId, channel, frequency } = change;
  const alert = readCachedAlerts(searchId)?.find((candidate) => candidate.channel === channel);
  if (!alert && frequency === null) return true;

  try {
    await (alert ? editAlert(searchId, { id: alert.id, frequency }) : addAlert(change));
    return true;
  } catch (error) {
    logger.warning('Could not save an alert', { kind: getErrorKind(error) });
    return false;
  } finally {
    // Also after a failure: a request that timed out may still have added its alert.
    await reloadSavedSearches();
  }
}
