import type { HouseStyle } from '../../pictures';
import type { Coordinates } from '../geometry';
import type { HomeType, Listing, Tenure } from '../listings';
import type { Street } from '../streets';

export interface Sale {
  date: Date;
  price: number;
}

export interface PastListing {
  date: Date;
  price: number;
  /** Picture names. */
  photos: string[];
  floorPlans: string[];
}

/** An address with a UPRN, whether or not it was ever sold or is on the market. */
export interface KnownHome {
  uprn: string;
  street: Street;
  houseNumber: number;
  flatNumber: number | null;
  coordinates: Coordinates | null;
  type: HomeType;
  style: HouseStyle;
  bedrooms: number;
  bathrooms: number;
  livingRooms: number;
  tenure: Tenure;
  /** Without them, callers see no type and no room counts. */
  hasRecordedDetails: boolean;
  /** What it would sell for today. */
  value: number;
  hasEstimate: boolean;
  /** Newest first. */
  sales: Sale[];
  /** What the register has lost of the last sale. */
  lastSaleLacks?: keyof Sale;
  pastListings: PastListing[];
  listing: Listing | null;
}

export function fullAddressOf({ flatNumber, houseNumber, street }: KnownHome): string {
  const flat = flatNumber ? `Flat ${flatNumber}, ` : '';
  return `${flat}${houseNumber} ${street.name}, ${street.place.postTown}, ${street.postcode}`;
}
