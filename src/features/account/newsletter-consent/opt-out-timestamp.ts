import { addMonths } from 'date-fns/addMonths';

import { getItem, setItem, StorageKeys } from '@/storage';

const KEY = StorageKeys.FIRST_PARTY_MARKETING_OPT_OUT_TIMESTAMP;
const OPT_OUT_MONTHS = 6;

/** A signed-out person has no record on the server, so the device remembers for them. */
export function setFirstPartyMarketingOptOutTimestampToNow(): void {
  setItem(KEY, new Date().toISOString());
}

/** Also true when nobody has opted out on this device, or what is stored is not a time. */
export function hasFirstPartyMarketingSoftOptOutExpired(): boolean {
  const stored = getItem(KEY);
  const optedOutAt = typeof stored === 'string' ? Date.parse(stored) : NaN;
  return Number.isNaN(optedOutAt) || Date.now() >= addMonths(optedOutAt, OPT_OUT_MONTHS).getTime();
}
