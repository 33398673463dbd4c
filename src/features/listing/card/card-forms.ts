type Form = {
  size: 'large' | 'small';
  border: boolean;
  showFullImageGallery: boolean;
  /** For a premium listing: the strip of pictures and the highlights. */
  showPremiumFeatures: boolean;
  showAvailabilityDate: boolean;
  showTags: boolean;
  showBuyingSchemes: boolean;
  showSaveButton: boolean;
  /** Adds the hide button, and lets a hidden listing give way to a short note. */
  isHideListingEnabled: boolean;
  /** Draws the status tags as "new build". */
  isNewHomes: boolean;
  /** Dims the picture of an expired listing. */
  includeExpired: boolean;
};

const standard: Form = {
  size: 'large',
  border: true,
  showFullImageGallery: false,
  showPremiumFeatures: false,
  showAvailabilityDate: true,
  showTags: true,
  showBuyingSchemes: true,
  showSaveButton: true,
  isHideListingEnabled: false,
  isNewHomes: false,
  includeExpired: false,
};

const brief: Form = { ...standard, showAvailabilityDate: false, showTags: false, showBuyingSchemes: false };

/** The forms that the card takes. A list names one, and sets nothing else of its looks. */
export const CARD_FORMS = {
  standard,
  result: {
    ...standard,
    border: false,
    showFullImageGallery: true,
    showPremiumFeatures: true,
    isHideListingEnabled: true,
  },
  saved: { ...standard, border: false, includeExpired: true },
  hidden: { ...brief, showSaveButton: false, showFullImageGallery: true },
  /** In a carousel of an agent's or of similar homes. */
  suggestion: { ...brief, showSaveButton: false },
  'new-home': { ...brief, isNewHomes: true },
  small: { ...standard, size: 'small', showTags: false },
} satisfies Record<string, Form>;

export type CardForm = keyof typeof CARD_FORMS;
