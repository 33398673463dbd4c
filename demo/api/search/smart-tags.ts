import type { Feature, Listing, Section } from '../../world/listings';

const has = (feature: Feature) => (listing: Listing) => listing.features.includes(feature);

const SMART_TAGS = [
  { key: 'architecture.period_property', name: 'Period property', matches: has('period') },
  { key: 'style.modern', name: 'Modern', matches: has('modern') },
  { key: 'type.cottage', name: 'Cottage', matches: ({ type }: Listing) => type === 'cottage' },
  { key: 'condition.needs_modernisation', name: 'Needs modernisation', matches: has('needsWork') },
  { key: 'attributes.kitchen_island', name: 'Kitchen island', matches: has('kitchenIsland') },
  { key: 'attributes.utility_room', name: 'Utility room', matches: has('utilityRoom') },
  { key: 'attributes.home_office', name: 'Home office', matches: has('homeOffice') },
  { key: 'attributes.en_suite', name: 'En-suite', matches: has('enSuite') },
  { key: 'attributes.bath', name: 'Bath', matches: has('bath') },
  { key: 'attributes.conservatory', name: 'Conservatory', matches: has('conservatory') },
  { key: 'attributes.basement', name: 'Basement', matches: has('basement') },
  { key: 'attributes.patio', name: 'Patio', matches: has('patio') },
  { key: 'attributes.ev_charging', name: 'EV charging', matches: has('evCharger') },
];

const INACTIVE: Record<Section, string[]> = {
  'for-sale': ['attributes.bath', 'attributes.basement'],
  'to-rent': ['condition.needs_modernisation', 'attributes.basement'],
};

export function smartTagsFor(section: Section) {
  return SMART_TAGS.map(({ key, name }) => ({ key, name, active: !INACTIVE[section].includes(key) }));
}

/** A saved search may hold a tag that has since been withdrawn; such a tag no longer narrows it. */
export function hasSmartTag(listing: Listing, key: string): boolean {
  return SMART_TAGS.find((tag) => tag.key === key)?.matches(listing) ?? true;
}
