import type { PickerEntry } from '@/design-system/picker';
import { EMAIL_REGEX, NAME_REGEX } from '@/utils/validation';

export const MAX_DESCRIPTION_LENGTH = 500;
const MIN_DESCRIPTION_LENGTH = 100;

export type ReportOption = PickerEntry & { value: string };

const PLEASE_SELECT: ReportOption = { label: 'Please select', value: 'please_select' };

export const RELATIONSHIP_TO_PROPERTY: readonly ReportOption[] = [
  PLEASE_SELECT,
  { label: 'Potential buyer', value: 'potential_buyer' },
  { label: 'Potential tenant', value: 'potential_tenant' },
  { label: 'Owner', value: 'owner' },
  { label: 'Neighbour', value: 'neighbour' },
  { label: 'Agent', value: 'agent' },
  { label: 'Other', value: 'other' },
];

export const NATURE_OF_REPORT: readonly ReportOption[] = [
  PLEASE_SELECT,
  { label: 'Property is no longer available', value: 'no_longer_available' },
  { label: 'Agent is not contactable', value: 'agent_not_contactable' },
  { label: 'Problem with photos, floorplans etc.', value: 'incorrect_content' },
  { label: 'Problem with the video', value: 'inappropriate_video' },
  { label: 'Price listed is incorrect', value: 'incorrect_price' },
  { label: 'Property location is incorrect', value: 'incorrect_location' },
  { label: 'Agent/Listing verification', value: 'agent_listing_verification' },
  { label: 'Property description is inaccurate', value: 'incorrect_description' },
  { label: 'Last sold price incorrect', value: 'incorrect_last_sold_price' },
];

export const initialFormState = {
  name: '',
  email: '',
  description: '',
  senderRelationshipStatus: PLEASE_SELECT,
  senderReportNature: PLEASE_SELECT,
  confirm: false,
};

export type ReportValues = typeof initialFormState;

/** The text is sent as typed, so blanks count towards the limit; but they do not make up for missing words. */
function validateDescription(text: string) {
  if (text.length > MAX_DESCRIPTION_LENGTH) return 'Information must be no longer than 500 characters.';
  return text.trim().length >= MIN_DESCRIPTION_LENGTH || 'Information must be at least 100 characters.';
}

export const RULES = {
  name: {
    required: 'Please enter your full name',
    pattern: { value: NAME_REGEX, message: 'Please enter your full name' },
  },
  email: {
    required: 'Please enter an email address',
    pattern: { value: EMAIL_REGEX, message: 'Please enter a valid email address' },
  },
  description: { required: 'Please enter a description of the issue', validate: validateDescription },
  option: {
    validate: ({ value }: ReportOption) => value !== PLEASE_SELECT.value || 'Please select an option',
  },
};
