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

type Topic = (typeof MARKETING_PREFERENCES)[number]['name'];
export type ConsentValues = Record<Topic, boolean>;

/** What somebody has pressed. The other boxes may have been changed elsewhere since they were drawn. */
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

function writeToCache(presses: readonly Press[]): void {
  const saved = presses.map(({ name, agreed }) => ({
    __typename: 'EmailPreference' as const,
    name,
    selected: agreed,
  }));
  client.cache.updateQuery({ query: USER, overwrite: true }, (data) => {
    if (!data?.user.loggedIn) return undefined;
    const others = compact(data.user.emailPreferences).filter((old) =>
      saved.every(({ name }) => name !== old.name),
    );
    return { user: { ...data.user, emailPreferences: [...saved, ...others] } };
  });
}

const stored = new WeakSet<Press>();

export const isStored = (press: Press) => stored.has(press);

/** Each press is stored once, though the next one of a burst brings it along. Rejects unless all are. */
export async function saveConsents(presses: readonly Press[], reload: Promise<unknown> | undefined) {
  const news = presses.filter((press) => !stored.has(press));
  const consents = MARKETING_PREFERENCES.flatMap(({ name, consentId: id }) =>
    news.filter((press) => press.name === name).map(({ agreed }) => ({ id, agreed })),
  );
  const sending = send(UPDATE_USER_PREFERENCES_MUTATION, { input: { consents, isLegacyConsents: false } });
  // A reload that began before the save would otherwise bring the old values back after it.
  await Promise.all([sending, reload]);
  news.forEach((press) => stored.add(press));
  writeToCache(news);
}
