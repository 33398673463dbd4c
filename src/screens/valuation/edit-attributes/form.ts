import type { getShownAttributes } from '@/features/property/model';
import { capitalise } from '@/utils/text';

import { toRoomNumbers, type RoomCounts } from '../attributes/room-dropdowns';

export type FormState = RoomCounts & {
  propertyType: string;
  reason: string;
  reasonUpdatingNow: string;
  sellIntent: string;
  hasHomeownerConsent: boolean;
  hasUnderstandEstimateConstent: boolean;
  hasUnderstandLimitConsent: boolean;
};

export type Field = keyof FormState;

export type StepProps = {
  formState: FormState;
  updateFormState: <Name extends Field>(field: Name, value: FormState[Name]) => void;
  errors: Partial<Record<Field, string>>;
};

export const propertyTypeOptions = [
  'Detached house',
  'Semi-detached house',
  'End terrace house',
  'Mid terrace house',
  'Detached bungalow',
  'Semi-detached bungalow',
  'End terrace bungalow',
  'Mid terrace bungalow',
  'Purpose built flat',
  'Converted flat',
];

/** A type as we show it. */
export const toShownType = (text: string) => capitalise(text.toLowerCase());

export function getInitialFormState(stored: ReturnType<typeof getShownAttributes> | undefined): FormState {
  return {
    propertyType: stored?.propertyType ?? '',
    bedrooms: String(stored?.rooms?.bedrooms ?? ''),
    bathrooms: String(stored?.rooms?.bathrooms ?? ''),
    livingRooms: String(stored?.rooms?.livingRooms ?? ''),
    reason: '',
    reasonUpdatingNow: '',
    sellIntent: '',
    hasHomeownerConsent: false,
    hasUnderstandEstimateConstent: false,
    hasUnderstandLimitConsent: false,
  };
}

const ATTRIBUTES = ['propertyType', 'bedrooms', 'bathrooms', 'livingRooms'] as const;

export const hasFormChanged = (form: FormState, initial: FormState) =>
  ATTRIBUTES.some((field) => form[field] !== initial[field]);

export const validateEditAttributes = (form: FormState) =>
  Object.values(toRoomNumbers(form)).every((count) => count > 0) &&
  propertyTypeOptions.includes(toShownType(form.propertyType));
