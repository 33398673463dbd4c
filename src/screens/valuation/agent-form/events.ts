import type { BestTimeToCallType, ContactPreference, TypeOfEnquiry, Urgency } from '@/graphql';
import { trackEvent, type TaxonomyOf } from '@/services/analytics';

import type { AgentValuationFormValues } from './form';

export const BASE_TAXONOMY = {
  page: '/valuation/',
  screen: 'agentValuationForm',
  activity: 'valuation_form',
  section: 'house-prices',
};

export const VALUATION_EVENT = {
  eventName: 'Form Step',
  eventCategory: 'valuation_form',
  eventAction: 'click',
} as const;

export const INTENT_EVENT_LABEL: Record<TypeOfEnquiry, string> = {
  SELL: 'looking_to_sell',
  LET: 'looking_to_let',
  CURIOUS: 'just_curious',
  REMORTGAGE: 'remortgage',
};

export const URGENCY_EVENT_LABEL: Record<Urgency, string> = {
  ZERO_TO_THREE_MONTHS: '0_3_months',
  THREE_TO_SIX_MONTHS: '3_6_months',
  MORE_THAN_SIX_MONTHS: '6_months_plus',
};

export const CONTACT_PREFERENCE_EVENT_LABEL: Record<ContactPreference, string> = {
  NO_PREFERENCE: 'contact_preference_no_preference',
  EMAIL: 'contact_preference_email',
  PHONE: 'contact_preference_phone',
};

export const CONTACT_TIME_PREFERENCE_EVENT_LABEL: Record<BestTimeToCallType, string> = {
  anytime: 'contact_time_preference_no_preference',
  morning: 'contact_time_preference_morning',
  afternoon: 'contact_time_preference_afternoon',
  evening: 'contact_time_preference_evening',
};

export type Plan = Pick<AgentValuationFormValues, 'outcode' | 'uprn' | 'intent'>;

export const getPlanTaxonomy = ({ outcode, uprn, intent }: Plan) => ({
  ...BASE_TAXONOMY,
  outcode,
  uprn,
  about_me_status: INTENT_EVENT_LABEL[intent],
});

export function trackFormStep(eventLabel: string, taxonomy: TaxonomyOf<'Form Step'>) {
  trackEvent({ ...VALUATION_EVENT, eventLabel, taxonomy: { ...BASE_TAXONOMY, ...taxonomy } });
}
