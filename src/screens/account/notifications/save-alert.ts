import {
  addAlert,
  editAlert,
  readCachedAlerts,
  reloadSavedSearches,
  type AlertChange,
} from '@/features/account/alerts';

/** Rejects unless the change is stored. */
export async function saveAlert(change: AlertChange): Promise<void> {
  const { searchId, channel, frequency } = change;
  const alert = readCachedAlerts(searchId)?.find((candidate) => candidate.channel === channel);
  if (!alert && frequency === null) return;

  try {
    await (alert ? editAlert(searchId, { id: alert.id, frequency }) : addAlert(change));
  } finally {
    // Also after a failure: a request that timed out may still have added its alert.
    await reloadSavedSearches();
  }
}
