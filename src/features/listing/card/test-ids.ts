export const LISTING_CARD_TEST_ID = {
  gallery: 'listing-card-image-gallery',
  agentLogo: 'listing-card-agent-logo',
  saveButton: 'listing-card-fav-icon',
  leadCTA: 'listing-card-lead-cta',
} as const;
