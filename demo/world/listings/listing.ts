import type { HouseStyle } from '../../pictures';
import type { Agent } from '../agents';
import type { Coordinates } from '../geometry';
import type { Place } from '../places';
import type { Street } from '../streets';
import type { Feature } from './features';

export type Section = 'for-sale' | 'to-rent';
export type HomeType =
  'detached' | 'semi_detached' | 'terraced' | 'cottage' | 'bungalow' | 'flat' | 'park_home' | 'land';
export type Tenure = 'freehold' | 'leasehold' | 'share_of_freehold';
export type Furnishing = 'furnished' | 'part_furnished' | 'unfurnished';

/** The building itself, apart from its offer. */
export interface Home {
  type: HomeType;
  isNewHome: boolean;
  /** 0 in a flat makes it a studio. */
  bedrooms: number;
  bathrooms: number;
  livingRooms: number;
  sizeSqft: number | null;
  isSizeApproximate: boolean;
  tenure: Tenure;
  epcRating: string | null;
  councilTaxBand: string | null;
  features: Feature[];
}

export interface PriceChange {
  date: Date;
  from: number;
  to: number;
}

/** The terms on which a home is on the market. */
export interface Offer {
  /** Pounds; for a rental, pounds a month. */
  price: number;
  priceQualifier: 'guide_price' | 'offers_over' | 'offers_in_region_of' | 'from' | 'poa' | null;
  /** Oldest first. */
  priceChanges: PriceChange[];
  /** "agreed" is sold subject to contract, or let agreed. */
  status: 'available' | 'under-offer' | 'agreed' | 'expired';
  publishedAt: Date;
  promotion: 'featured' | 'premium' | null;
  /** From 0 to 1; the recommended order puts the highest first. */
  appeal: number;
  isChainFree: boolean;
  isAuction: boolean;
  isSharedOwnership: boolean;
  isRetirementHome: boolean;
  incentives: string[];
  /** Null for a sale. */
  letting: Letting | null;
}

export interface Letting {
  availableFrom: Date;
  furnishing: Furnishing;
  allowsPets: boolean;
  includesBills: boolean;
  isForStudents: boolean;
  isHouseShare: boolean;
}

/** What the agent has uploaded. */
interface Material {
  photoCount: number;
  floorPlanFormat: 'image' | 'pdf' | null;
  hasTour: boolean;
  hasDocuments: boolean;
}

export interface ListingFacts extends Home, Offer, Material {
  id: number;
  section: Section;
  uprn: string | null;
  place: Place;
  street: Street;
  houseNumber: number;
  postcode: string;
  coordinates: Coordinates | null;
  agent: Agent | null;
}

export interface Picture {
  name: string;
  caption: string;
}

export interface Listing extends ListingFacts {
  title: string;
  /** As advertised, without the house number: "Kingston Road, Jericho, Oxford OX2". */
  address: string;
  /** HTML. */
  description: string;
  bullets: string[];
  style: HouseStyle;
  photos: Picture[];
  floorPlans: Picture[];
}
