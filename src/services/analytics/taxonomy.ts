/*
 * Builds the taxonomy of an event from the caller's own fields, a joined text of its outcodes and,
 * where the event has a uprn, the fields of that property. Later spreads win, so the property's
 * page and price replace the caller's, even where the property's value is undefined. A failed
 * property request rejects the whole taxonomy.
 */
import type { PropertyQuery } from '@/graphql';
import { fetchProperty } from '@/services/property';

import type { EventRecord } from './event-table';

type Fields = Record<string, unknown>;

type Property = NonNullable<PropertyQuery['property']>;

function getPropertyAnalyticsTaxonomy(property: Property, mortgageProvider: string): Fields {
  const { uprn, address, attributes, history } = property;
  const postcode = address?.postcode;
  const price = property.saleEstimate?.currentPrice;

  return {
    uprn,
    path: `/property/${uprn}`,
    page: '/property/details/',
    full_area_name: address?.fullAddress,
    device: 'android',
    full_street_name: address?.fullAddress,
    property_address: address,
    property_id: uprn,
    property_relationship: property.trackedProperty?.relationship?.toLowerCase(),
    location: postcode,
    outcode: address?.outcode,
    incode: postcode?.slice(-3),
    postal_area: postcode?.slice(0, 4).replace(/[\d\s]/g, ''),
    num_baths: attributes?.bathrooms || null,
    num_beds: attributes?.bedrooms || null,
    num_recepts: attributes?.livingRooms || null,
    price_estimates: price?.toString(),
    postcode,
    price: price ?? undefined,
    property_type: attributes?.propertyType,
    // Despite their names these two hold records and a label; reports are built on them as they are.
    num_images_per_historic_listing: history?.historicListings?.map((listing) => listing?.images),
    num_historic_sales: history?.soldPricesDataSource,
    mortgage_provider: mortgageProvider,
  };
}

export async function getTaxonomy(
  { taxonomy, uprn }: EventRecord,
  mortgageProvider: string,
): Promise<Fields | undefined> {
  // The return comes before the request, so an event that has a uprn but no taxonomy costs no
  // fetch.
  if (!taxonomy) return undefined;

  // With no uprn, or no property in the answer, the caller's fields go out without property
  // fields.
  const property = uprn ? (await fetchProperty(uprn))?.property : undefined;
  return {
    ...taxonomy,
    ...(Array.isArray(taxonomy.outcodes) && { outcodes_string: taxonomy.outcodes.join(',') }),
    ...(property && getPropertyAnalyticsTaxonomy(property, mortgageProvider)),
  };
}
