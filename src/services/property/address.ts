type Address = { fullAddress?: string | null } | null | undefined;

/** The address for display: a line may end anywhere but within the postcode. */
export const getAddressLine = (address: Address): string | undefined =>
  address?.fullAddress?.replace(/ (?=\d[a-z]{2}$)/i, '\u00a0');
