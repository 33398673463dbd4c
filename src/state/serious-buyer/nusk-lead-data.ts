import { isBoolean, isText, recordOf, type Check } from '@/state/persistence';
import { passingItem, StorageKeys } from '@/storage';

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
};

export const NUSK_LEAD_TTL_MS = 30 * 60_000;

const orNull = (check: Check) => (value: unknown) => value === null || check(value);

const isValidNuskLeadData = recordOf({
  name: isText,
  email: isText,
  phone: isText,
  postcode: orNull(isText),
  senderPropertyStatus: orNull((value) => Object.values<unknown>(SenderPropertyStatus).includes(value)),
  message: orNull(isText),
  wantsToView: orNull(isBoolean),
});

const lead = passingItem<NuskLeadData>(
  StorageKeys.NUSK_LEAD_STORAGE_KEY,
  NUSK_LEAD_TTL_MS,
  isValidNuskLeadData,
);

export const writeNuskLeadData = lead.write;

/** Gives the record once: the read removes it. */
export function readNuskLeadData(): NuskLeadData | null {
  const record = lead.read();
  lead.remove();
  return record;
}

/** Most leads lead to no questions, and their record would otherwise stay on the device for good. */
export function removeExpiredNuskLeadData(): void {
  lead.read();
}
