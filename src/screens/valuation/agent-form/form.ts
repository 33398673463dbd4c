import { BestTimeToCallType, ContactPreference, TypeOfEnquiry, Urgency } from '@/graphql';
import { compact } from '@/utils/list';

export type AgentValuationFormValues = {
  postcode: string;
  uprn: string;
  fullAddress: string;
  outcode: string;
  intent: TypeOfEnquiry;
  /** Not asked if the owner is "Just curious". */
  urgency: Urgency | '';
  fullName: string;
  email: string;
  telephoneNumber: string;
  message: string;
  contact: ContactPreference;
  /** Reported to analytics only: a lead has no field for it. */
  time: BestTimeToCallType;
  /** In the order chosen, for one home and intent. Missing until the owner changes or sends what is preselected. */
  agents?: { uprn: string; intent: TypeOfEnquiry; branchIds: number[] };
};

export const OOPS = 'Oops! Something went wrong. Please try again.';
export const INVALID_EMAIL = 'Please enter a valid email address';

export const initialFormState: AgentValuationFormValues = {
  postcode: '',
  uprn: '',
  fullAddress: '',
  outcode: '',
  intent: TypeOfEnquiry.Sell,
  urgency: Urgency.ZeroToThreeMonths,
  fullName: '',
  email: '',
  telephoneNumber: '',
  message: '',
  contact: ContactPreference.NoPreference,
  time: BestTimeToCallType.Anytime,
};

export const intentItems = [
  { id: 'intent-sell', label: 'Sell my property', value: TypeOfEnquiry.Sell },
  { id: 'intent-let', label: 'Let my property', value: TypeOfEnquiry.Let },
  { id: 'intent-curious', label: 'Just curious', value: TypeOfEnquiry.Curious },
  {
    id: 'intent-remortgage',
    label: 'Remortgaging / Renovation / Purchasing',
    value: TypeOfEnquiry.Remortgage,
  },
];

export const urgencyItems = [
  { id: 'urgency-0-3-months', label: '0 – 3 months', value: Urgency.ZeroToThreeMonths },
  { id: 'urgency-3-6-months', label: '3 – 6 months', value: Urgency.ThreeToSixMonths },
  { id: 'urgency-6-months-plus', label: '6+ months', value: Urgency.MoreThanSixMonths },
];

export const contactItems = {
  type: [
    { id: 'contact-email', label: 'Email', value: ContactPreference.Email },
    { id: 'contact-phone', label: 'Phone', value: ContactPreference.Phone },
    { id: 'contact-no-preference', label: 'Either', value: ContactPreference.NoPreference },
  ],
  time: [
    { id: 'time-morning', label: 'Morning', value: BestTimeToCallType.Morning },
    { id: 'time-afternoon', label: 'Afternoon', value: BestTimeToCallType.Afternoon },
    { id: 'time-evening', label: 'Evening', value: BestTimeToCallType.Evening },
    { id: 'time-anytime', label: 'Anytime', value: BestTimeToCallType.Anytime },
  ],
};

export function getEditLabel({ intent, urgency }: AgentValuationFormValues): string {
  const plan = intentItems.find(({ value }) => value === intent)?.label;
  const time = urgencyItems.find(({ value }) => value === urgency)?.label;
  return compact([plan, time]).join(' - ');
}
