import {
  CONTENTFUL_ACCESS_TOKEN,
  CONTENTFUL_API_URL,
  CONTENTFUL_ENVIRONMENT,
  CONTENTFUL_SPACE_ID,
} from '@/config';
import { withTimeout } from '@/utils/async';
import { isRecord } from '@/utils/json';

/** Long, as only the reader waits for these pages, and can go back meanwhile. */
const TIMEOUT = 30_000;

export type Entry<Fields> = { sys: { id: string }; fields: Fields };

type EntryQuery = Record<string, string>;
type AnyEntry = Entry<Record<string, unknown>>;
type DeliveryAnswer = { items: AnyEntry[]; includes?: { Entry?: AnyEntry[] }; errors?: unknown[] };

export type ContentfulClient = {
  /** The shape of the fields is the caller's claim and is not checked. */
  getEntries<Fields>(query: EntryQuery): Promise<{ items: Entry<Fields>[]; errors?: unknown[] }>;
};

async function requestEntries(query: EntryQuery): Promise<DeliveryAnswer> {
  const environment = `${CONTENTFUL_API_URL}/spaces/${CONTENTFUL_SPACE_ID}/environments/${CONTENTFUL_ENVIRONMENT}`;
  // Not one of our hosts, so the session must not go with it. In a header the token stays out of logs.
  const response = await fetch(`${environment}/entries?${new URLSearchParams(query)}`, {
    headers: { authorization: `Bearer ${CONTENTFUL_ACCESS_TOKEN}` },
  });
  if (!response.ok) throw new Error(`The content service answered ${response.status}`);
  return response.json();
}

/** Puts the linked entry in place of each field that is a link; a link that leads nowhere leaves no value. */
function resolveLinks({ sys, fields }: AnyEntry, included: AnyEntry[]): AnyEntry {
  const resolve = (value: unknown) => {
    const link = isRecord(value) ? value.sys : undefined;
    return isRecord(link) && link.type === 'Link' ? included.find(({ sys }) => sys.id === link.id) : value;
  };
  const resolved = Object.entries(fields).map(([name, value]) => [name, resolve(value)]);
  return { sys, fields: Object.fromEntries(resolved) };
}

export function createContentfulClient(): ContentfulClient {
  return {
    async getEntries<Fields>(query: EntryQuery) {
      const { items, includes, errors } = await withTimeout(requestEntries(query), TIMEOUT);
      return {
        items: items.map((item) => resolveLinks(item, includes?.Entry ?? []) as Entry<Fields>),
        errors,
      };
    },
  };
}
