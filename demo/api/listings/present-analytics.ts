/*
 * Flattens one listing into the flat record that analytics and ad targeting read, plus a product
 * entry for ecommerce tracking. One taxonomy object is built and handed out under two keys, so
 * both point to the same object and a change to either shows in both. Agent fields are read with
 * optional chaining, so a listing without an agent still yields a full record with those fields
 * undefined.
 */
import type { Listing } from '../../world/listings';
import { logoUrl, sectionOf } from './addresses';
import { lifeCycleStatus } from './labels';
import { publicPrice } from './prices';

/**
 * Cuts the text from its first digit on: 'SW1A' gives 'SW' and 'M1' gives 'M'. Text without a
 * digit comes back whole.
 */
export const postalAreaOf = (outcode: string) => outcode.replace(/\d.*/, '');

export function presentAnalytics(listing: Listing, origin: string) {
  const { id, agent, place, bedrooms } = listing;
  // Without a space in the postcode, outcode holds all of it and incode is undefined.
  const [outcode = '', incode] = listing.postcode.split(' ');
  // Null for a price on application, and so are all the price amounts built from it below.
  const price = publicPrice(listing);

  const taxonomy = {
    areaName: place.name,
    bedsMax: bedrooms,
    bedsMin: bedrooms,
    branchId: agent?.branchId,
    branchLogoUrl: agent && logoUrl(origin, agent.logo),
    branchName: agent?.name,
    brandName: agent?.brand,
    chainFree: listing.isChainFree,
    companyId: agent?.companyId,
    countryCode: 'gb',
    countyAreaName: place.county,
    currencyCode: 'GBP',
    displayAddress: listing.address,
    furnishedState: listing.letting?.furnishing,
    groupId: agent?.groupId,
    hasEpc: listing.epcRating !== null,
    hasFloorplan: listing.floorPlans.length > 0,
    incode,
    isRetirementHome: listing.isRetirementHome,
    isSharedOwnership: listing.isSharedOwnership,
    listingCondition: listing.isNewHome ? 'new' : 'pre-owned',
    listingId: id,
    listingsCategory: 'residential',
    listingStatus: lifeCycleStatus(listing),
    location: place.label,
    memberType: agent?.isDeveloper ? 'developer' : 'agent',
    numBaths: listing.bathrooms,
    numBeds: bedrooms,
    numImages: listing.photos.length,
    numRecepts: listing.livingRooms,
    outcode,
    postalArea: postalAreaOf(outcode),
    postTownName: place.postTown,
    priceActual: price,
    price,
    priceMax: price,
    priceMin: price,
    priceQualifier: listing.priceQualifier,
    propertyType: listing.type,
    regionName: place.region,
    section: sectionOf(listing),
    sizeSqFeet: listing.sizeSqft,
    tenure: listing.tenure,
  };

  return {
    analyticsTaxonomy: taxonomy,
    adTargeting: taxonomy,
    analyticsEcommerce: {
      id,
      name: listing.title,
      brand: agent?.brand,
      category: `${sectionOf(listing)}/residential/${listing.type}`,
      price,
      quantity: 1,
      variant: listing.promotion ?? 'standard',
    },
  };
}
