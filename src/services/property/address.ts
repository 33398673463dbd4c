import { Property } from '@/graphql';
import { client } from '@/services/network';

type Address = { fullAddress?: string | null } | null | undefined;

/** The address for display: a line may end anywhere but within the postcode. */
export const getAddressLine = (address: Address): string | undefined =>
  address?.fullAddress?.replace(/ (?=\d[a-z]{2}$)/i, '\u00a0');

/** For a toast about a home: its address, if any answer has brought that. */
export function getKnownAddress(uprn: string): string | undefined {
  const held = client.readQuery({ query: Property, variables: { uprn }, returnPartialData: true });
  return getAddressLine(held?.property?.address);
}
