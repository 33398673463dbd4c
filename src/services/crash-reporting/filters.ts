import type { Breadcrumb, CrashEvent } from '@/platform/vendors/sentry';
import { getValue, RemoteConfigurableFeature } from '@/services/remote-config';

const GRAPHQL_DOCUMENT = 'graphql.document';

/** The names of the errors whose text is the server's. */
const SERVERS_OWN = ['CombinedGraphQLErrors', 'ServerError', 'ServerParseError'];

/**
 * Drops the events that say nothing about the app, such as a lost connection. What the server has said stays here, as
 * it may quote what the user typed.
 */
export function filterBlockedEvents<Event extends CrashEvent>(event: Event): Event | null {
  const fragments = getValue(RemoteConfigurableFeature.SENTRY_ERROR_BLOCK_LIST)
    .filter((entry) => typeof entry === 'string')
    .map((entry) => entry.toLowerCase());
  const texts = [...(event.exception?.values ?? []).map(({ value }) => value), event.message];

  const isBlocked = texts.some((text) =>
    fragments.some((fragment) => text?.toLowerCase().includes(fragment)),
  );
  if (isBlocked) return null;

  // An error's causes stand in the list too.
  for (const thrown of event.exception?.values ?? []) {
    if (thrown.type && SERVERS_OWN.includes(thrown.type)) thrown.value = 'The server reported an error';
  }
  return event;
}

/** A query's text is long and the operation's name says as much. */
export function filterBreadcrumb<Crumb extends Breadcrumb>(breadcrumb: Crumb): Crumb {
  const { category, data } = breadcrumb;
  const isRequest = category === 'fetch' || category === 'xhr';
  if (!isRequest || !data || !(GRAPHQL_DOCUMENT in data)) return breadcrumb;

  return { ...breadcrumb, data: { ...data, [GRAPHQL_DOCUMENT]: undefined } };
}
