import { isBoolean, isNumber, isText, recordOf, type Check } from '@/state/persistence';
import { getEncryptedStorage, StorageKeys } from '@/storage';
import { tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { SenderPropertyStatus } from './sender-property-status';

/** What a sent lead hands to the serious-buyer questions, so that they need not ask it again. */
type NuskLeadData = {
  name: string;
  email: string;
  phone: string;
  postcode: string | null;
  senderPropertyStatus: SenderPropertyStatus | null;
  message: string | null;
  wantsToView: boolean | null;
  expiresAt: number;
};

export const NUSK_LEAD_TTL_MS = 30 * 60_000;

const KEY = StorageKeys.NUSK_LEAD_STORAGE_KEY;

const orNull = (check: Check) => (value: unknown) => value === null || check(value);

const isValidNuskLeadData = recordOf({
  name: isText,
  email: isText,
  phone: isText,
  postcode: orNull(isText),
  senderPropertyStatus: orNull((value) => Object.values<unknown>(SenderPropertyStatus).includes(value)),
  message: orNull(isText),
  wantsToView: orNull(isBoolean),
  expiresAt: isNumber,
});

/** Never fails. While the encrypted store is not open, nothing is kept. */
export function writeNuskLeadData(lead: Omit<NuskLeadData, 'expiresAt'>): void {
  try {
    getEncryptedStorage()?.set(KEY, JSON.stringify({ ...lead, expiresAt: Date.now() + NUSK_LEAD_TTL_MS }));
  } catch (error) {
    logger.captureException(error);
  }
}

function peek(): NuskLeadData | null {
  const text = getEncryptedStorage()?.getString(KEY);
  const record = tryParseJSON<NuskLeadData>(text);
  // The parser's own error would quote the text, which is personal.
  if (text && record === null) logger.captureException(new Error('The stored lead is not valid JSON'));
  return record && isValidNuskLeadData(record) && Date.now() <= record.expiresAt ? record : null;
}

/** Gives the record once: the read removes whatever it finds. Never fails. */
export function readNuskLeadData(): NuskLeadData | null {
  try {
    const record = peek();
    getEncryptedStorage()?.remove(KEY);
    return record;
  } catch (error) {
    logger.captureException(error);
    return null;
  }
}

/** Most leads lead to no questions, and their record would otherwise stay on the device for good. */
export function removeExpiredNuskLeadData(): void {
  if (!peek()) getEncryptedStorage()?.remove(KEY);
}
