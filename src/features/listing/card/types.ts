import type { ReactNode } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import type { ContactKind } from '@/features/listing/lead-buttons';
import type { ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';

import type { CardForm } from './card-forms';
import type { ScarcityVariant } from './components/scarcity-label';

/** The card is memoised: keep `listing`, `analytics` and the handlers the same between renders. */
export type CardOptions = {
  listing: ListingItem;
  /** What the save and hide buttons report with. */
  analytics?: Taxonomy;
  /** The card's position in its list, which ends the save button's test id. */
  index?: number;
  width?: DimensionValue;
  /** Default: "standard". */
  form?: CardForm;
  showSemanticMatchIndicator?: boolean;
  scarcityLabel?: ScarcityVariant;
  /** Gives the card its Call and Email buttons, and hears of each press: no lead may go uncounted. */
  onContactAgentPress?: (kind: ContactKind) => void;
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
  footer?: ReactNode;
};
