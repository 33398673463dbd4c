import { changeConsents } from '@/features/account/newsletter-consent';
import type { FetchUserQuery } from '@/graphql';
import { compact } from '@/utils/list';

export const MARKETING_PREFERENCES = [
  {
    name: 'email_newsletter',
    label: 'Quarvo news',
    helpText: 'Exciting property news and offers from Quarvo about Quarvo products and services.',
    testId: 'quarvo_news_checkbox',
  },
  {
    name: 'email_new_homes_offers',
    label: 'New homes offers',
    helpText: 'Updates on new build properties in your search area from new build developers.',
    testId: 'new_homes_checkbox',
  },
  {
    name: 'email_offers',
    label: 'Partner offers',
    helpText: 'Latest money-saving offers from Quarvo’s chosen partners.',
    testId: 'partner_offers_checkbox',
  },
] as const;

type Topic = (typeof MARKETING_PREFERENCES)[number]['name'];

/** The server takes a preference by its consent id, and gives it back by its name. */
const CONSENT_IDS: Record<Topic, number> = {
  email_newsletter: 18,
  email_new_homes_offers: 19,
  email_offers: 20,
};

export type ConsentValues = Record<Topic, boolean>;

/** The box that was pressed. The others may have been changed elsewhere since they were drawn. */
export type Press = { name: Topic; agreed: boolean };

const NONE: ConsentValues = { email_newsletter: false, email_new_homes_offers: false, email_offers: false };

/** Malformed entries are skipped; of two with one name the later holds. */
export function mapEmailPreferencesToConsentValues(
  preferences: FetchUserQuery['user']['emailPreferences'],
): ConsentValues {
  const valid = compact(preferences).filter(({ selected }) => typeof selected === 'boolean');
  const values = { ...NONE };
  for (const { name } of MARKETING_PREFERENCES) {
    values[name] = valid.findLast((preference) => preference.name === name)?.selected ?? false;
  }
  return values;
}

export const withPresses = (values: ConsentValues, presses: readonly Press[]): ConsentValues => ({
  ...values,
  ...Object.fromEntries(presses.map(({ name, agreed }) => [name, agreed])),
});

/** Rejects unless all are stored. */
export const saveConsents = (presses: readonly Press[]): Promise<void> =>
  changeConsents(presses.map(({ name, agreed }) => ({ id: CONSENT_IDS[name], agreed })));
