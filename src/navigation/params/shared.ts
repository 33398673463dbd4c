export type Coordinates = { latitude: number; longitude: number };

/** Analytics fields that travel with the data a screen hands on. */
export type RouteTaxonomy = Record<string, unknown>;

export type Section = 'for-sale' | 'to-rent';
