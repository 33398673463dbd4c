import type { ReactNode } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import type { ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';

import type { ScarcityVariant } from './components/scarcity-label';

/** The card is memoised: keep `listing`, `analytics` and the handlers the same between renders. */
export type CardOptions = {
  listing: ListingItem;
  /** What the save and hide buttons report with. */
  analytics?: Taxonomy;
  /** The card's position in its list, which ends the save button's test id. */
  index?: number;
  width?: DimensionValue;
  size?: 'large' | 'small';
  border?: boolean;
  showImageGalleryCounter?: boolean;
  /** The whole gallery, and for a premium listing also the strip of pictures and the highlights. */
  showPremiumFeatures?: boolean;
  showAvailabilityDate?: boolean;
  showTags?: boolean;
  showBuyingSchemes?: boolean;
  showSemanticMatchIndicator?: boolean;
  scarcityLabel?: ScarcityVariant;
  isHideListingEnabled?: boolean;
  /** Draws the status tags as "new build". */
  isNewHomes?: boolean;
  /** Dims the picture of an expired listing. */
  includeExpired?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type ListingCardProps = CardOptions & {
  /** Called just before the card opens the listing. */
  onPress?: () => void;
  listingScreenType?: 'ldp' | 'my-home';
};

export type ListingCardInnerProps = CardOptions & {
  handlePressListing: () => void;
  showFullImageGallery?: boolean;
  /** Replaces the save and hide buttons; null leaves the corner empty. */
  actions?: ReactNode;
  footer?: ReactNode;
};
