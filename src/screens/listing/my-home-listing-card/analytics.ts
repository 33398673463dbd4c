export const MY_HOME_LISTING_CARD_TAXONOMY = {
  screen: 'myHomeListingCard',
  section: 'my_home',
  activity: 'my_home_listing_card',
};

const { section, ...place } = MY_HOME_LISTING_CARD_TAXONOMY;
export const PAGE_VIEW_TAXONOMY = { eventName: 'viewed_page', site_section: section, ...place };

const GALLERY = { eventCategory: 'local market listing', eventLabel: 'image_carousel' };
export const IMAGE_CLICK_EVENT = {
  ...GALLERY,
  eventName: 'Carousel Image Click',
  eventAction: 'click',
} as const;
export const IMAGE_SWIPE_EVENT = {
  ...GALLERY,
  eventName: 'Carousel Image Swipe',
  eventAction: 'swipe',
} as const;
