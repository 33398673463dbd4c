import type { MyHomeProperty } from './records';

/** A home's type and rooms: as its owner corrected them, or else as they are on record. */
export function getShownAttributes({ attributes }: Pick<MyHomeProperty, 'attributes'>) {
  const shown = attributes?.userSubmitted ?? attributes;
  return {
    propertyType: shown?.propertyType ?? null,
    bedrooms: shown?.bedrooms ?? null,
    bathrooms: shown?.bathrooms ?? null,
    livingRooms: shown?.livingRooms ?? null,
  };
}
