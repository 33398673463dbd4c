import { useCallback, useMemo } from 'react';

import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { StorageKeys, useStoredNumber } from '@/storage';

const DAY_IN_MS = 86_400_000;
const MIN_SESSION_INTERVAL = 14 * DAY_IN_MS;

/** The agents of this group have a mortgage broker of their own. */
const DIRORIDI_GROUP_IDS = [1, 8, 9, 36, 131, 149, 349];

export const isDiroridiGroupId = (groupId: number | null | undefined) =>
  DIRORIDI_GROUP_IDS.some((id) => id === groupId);

const isGateOpen = (lastSession?: number) => !lastSession || Date.now() - lastSession >= MIN_SESSION_INTERVAL;

/** A lead is followed by questions only when the follow-up form has not been opened for two weeks. */
export function useFollowUpFormEnabled() {
  const [lastSession, setLastSession] = useStoredNumber(StorageKeys.FOLLOW_UP_FORM_STORAGE_KEY);

  return {
    followUpFormEnabled: useMemo(() => isGateOpen(lastSession), [lastSession]),
    trackLastSession: useCallback(() => setLastSession(Date.now()), [setLastSession]),
  };
}

/** Whether the serious-buyer questions take the follow-up form's place. */
export function useNuskSeriousBuyerExperiment(groupId: number | null | undefined) {
  // Read for every group, since the read is what reports the exposure.
  const isFlagOn = useIsFlagOn(AmplitudeFlag.NUSK_SERIOUS_BUYER_NON_DIRORIDI);
  return { isVariant: isFlagOn && groupId != null && !isDiroridiGroupId(groupId) };
}
