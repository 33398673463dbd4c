import { UPDATE_USER_PREFERENCES_MUTATION, USER, type FetchUserQuery } from '@/graphql';
import { client, send } from '@/services/network';
import { compact } from '@/utils/list';

/** The server takes a preference by its consent id, and gives it back by its name. */
export const MARKETING_PREFERENCES = [
  {
    name: 'email_newsletter',
    consentId: 18,
    label: 'Quarvo news',
    helpText: 'Exciting property news and offers from Quarvo about Quarvo products and services.',
    testId: 'quarvo_news_checkbox',
  },
  {
    name: 'email_new_homes_offers',
    consentId: 19,
    label: 'New homes offers',
    helpText: 'Updates on new build properties in your search area from new build developers.',
    testId: 'new_homes_checkbox',
  },
  {
    name: 'email_offers',
    consentId: 20,
    label: 'Partner offers',
    helpText: 'Latest money-saving offers from Quarvo’s chosen partners.',
    testId: 'partner_offers_checkbox',
  },
] as const;

export type ConsentValues = Record<(typeof MARKETING_PREFERENCES)[number]['name'], boolean>;

export const UNSUBSCRIBED: ConsentValues = {
  email_newsletter: false,
  email_new_homes_offers: false,
  email_offers: false,
};

/** Malformed entries are skipped; of two with one name the later holds. */
export function mapEmailPreferencesToConsentValues(
  preferences: FetchUserQuery['user']['emailPreferences'],
): ConsentValues {
  const valid = compact(preferences).filter(({ selected }) => typeof selected === 'boolean');
  const values = { ...UNSUBSCRIBED };
  for (const { name } of MARKETING_PREFERENCES) {
    values[name] = valid.findLast((preference) => preference.name === name)?.selected ?? false;
  }
  return values;
}

/** Always sends all three. Rejects unless they are stored. */
export async function sendConsents(values: ConsentValues): Promise<void> {
  const consents = MARKETING_PREFERENCES.map(({ name, consentId }) => ({
    id: consentId,
    agreed: values[name],
  }));
  await send(UPDATE_USER_PREFERENCES_MUTATION, { input: { consents, isLegacyConsents: false } });
}

export function writeConsentsToCache(values: ConsentValues): void {
  const saved = MARKETING_PREFERENCES.map(({ name }) => ({
    __typename: 'EmailPreference' as const,
    name,
    selected: values[name],
  }));
  client.cache.updateQuery({ query: USER, overwrite: true }, (data) => {
    if (!data?.user.loggedIn) return undefined;
    const others = compact(data.user.emailPreferences).filter((old) =>
      saved.every(({ name }) => name !== old.name),
    );
    return { user: { ...data.user, emailPreferences: [...saved, ...others] } };
  });
}
