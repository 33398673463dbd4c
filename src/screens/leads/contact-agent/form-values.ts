import { SenderPropertyStatus } from '@/state/serious-buyer';
import { getItem, setItem, type StorageKey } from '@/storage';
import { isRecord } from '@/utils/json';
import { tidyPhoneNumber, tidyPostcode } from '@/utils/tidy';
import {
  validateEmail,
  validateFullName,
  validatePhoneNumber,
  validatePostcode,
  validateYourSituation,
  type ValidationResult,
} from '@/utils/validation';

type SituationOption = { value: SenderPropertyStatus | ''; label: string };

const NO_SITUATION: SituationOption = { value: '', label: 'Please select' };

export const YOUR_SITUATION_OPTIONS: readonly SituationOption[] = [
  NO_SITUATION,
  { value: SenderPropertyStatus.FirstTimeBuyer, label: 'I am a first-time buyer' },
  { value: SenderPropertyStatus.LookingToInvest, label: "I am an investor/I'm hoping to invest" },
  { value: SenderPropertyStatus.NoPropertyToSell, label: 'I do not have a property to sell' },
  { value: SenderPropertyStatus.OfferOnOwnProperty, label: 'I have an offer on my property' },
  { value: SenderPropertyStatus.Other, label: 'Other' },
  { value: SenderPropertyStatus.PropertyToLet, label: 'I have a property to let' },
  { value: SenderPropertyStatus.PropertyToSell, label: 'I have a property to sell' },
  { value: SenderPropertyStatus.RecentlySold, label: 'I have recently sold' },
];

/** What the user fills in. It is also the record that "Save my details" keeps on the device. */
export type LeadFormValues = {
  name: string;
  email: string;
  phone: string;
  postcode: string;
  message: string;
  senderPropertyStatus: SituationOption;
  rememberMe: boolean;
};

export type CheckedField = 'name' | 'email' | 'phone' | 'postcode' | 'senderPropertyStatus';

/** In the form's order. For a home to rent, neither postcode nor situation is asked for. */
export function getCheckedFields(section: string): CheckedField[] {
  return section === 'to-rent'
    ? ['name', 'email', 'phone']
    : ['name', 'email', 'phone', 'postcode', 'senderPropertyStatus'];
}

/** What the account itself provides. */
export type AccountValues = Pick<LeadFormValues, 'name' | 'email'>;

/**
 * What is checked and sent: an emptied name or address gives way to the account's. A keyboard's suggestion ends in a
 * space, and a copy holds marks, which can't be seen and would make a postcode invalid.
 */
export function completeValues(values: LeadFormValues, account: AccountValues): LeadFormValues {
  const { name, email, phone, postcode } = values;
  return {
    ...values,
    name: name.trim() || account.name,
    email: email || account.email,
    phone: tidyPhoneNumber(phone),
    postcode: tidyPostcode(postcode),
  };
}

const TEXT_RULES = {
  name: validateFullName,
  email: validateEmail,
  phone: validatePhoneNumber,
  postcode: validatePostcode,
};

export function validateField(field: CheckedField, form: LeadFormValues): ValidationResult {
  return field === 'senderPropertyStatus'
    ? validateYourSituation(form[field])
    : TEXT_RULES[field](form[field]);
}

/** The values that an earlier lead left under the key; where there are none, an empty form. */
export function readRememberedValues(storageKey: StorageKey | undefined): LeadFormValues {
  const stored = storageKey && getItem(storageKey);
  const record = isRecord(stored) && stored.rememberMe === true ? stored : {};
  const text = (value: unknown) => (typeof value === 'string' ? value : '');
  const situation = isRecord(record.senderPropertyStatus) ? record.senderPropertyStatus.value : '';

  return {
    name: text(record.name),
    email: text(record.email),
    phone: text(record.phone),
    postcode: text(record.postcode),
    message: text(record.message),
    senderPropertyStatus: YOUR_SITUATION_OPTIONS.find(({ value }) => value === situation) ?? NO_SITUATION,
    rememberMe: true,
  };
}

/** Leaves out the account's own name and e-mail: the form takes them from the account, where they may change. */
export function rememberValues(
  storageKey: StorageKey,
  { name, email, ...values }: LeadFormValues,
  account: AccountValues,
): void {
  if (!values.rememberMe) return;
  setItem(storageKey, {
    ...values,
    name: name === account.name ? '' : name,
    email: email.toLowerCase() === account.email.toLowerCase() ? '' : email,
  });
}
