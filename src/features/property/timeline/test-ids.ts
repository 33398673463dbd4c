export const PROPERTY_TIMELINE_TEST_ID = {
  title: 'property-timeline-title',
  event: 'property-timeline-event',
} as const;

export const HISTORIC_EVENT_TEST_ID = {
  pill: 'historic-event-pill',
  date: 'historic-event-date',
  price: 'historic-event-price',
  price_change: 'historic-event-price-change',
  divider: 'historic-event-divider',
  images: 'historic-event-images',
} as const;

export const HISTORIC_EVENT_IMAGES_TEST_ID = {
  floorplans: 'historic-event-images-floor-plans',
  propertyImage: 'historic-event-images-property-image',
  archivedListingsLink: 'archived_listing_link',
  imageViewer: 'historic-event-images-image-viewer',
} as const;
