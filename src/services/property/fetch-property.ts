import { Property, type PropertyQuery } from '@/graphql';
import { client } from '@/services/network';

/** The full property record, once and outside any screen, as it is known. Rejects when it has to be asked for and fails. */
export async function fetchProperty(uprn: string): Promise<PropertyQuery | undefined> {
  const { data } = await client.query({ query: Property, variables: { uprn } });
  return data;
}
