import { HiddenListingReason } from '@/graphql';

export const HIDDEN_LISTING_REASON_OPTIONS = [
  { value: HiddenListingReason.IDoNotLikeTheLocation, label: "I don't like the location" },
  { value: HiddenListingReason.IDoNotLikeTheLook, label: "I don't like the look" },
  { value: HiddenListingReason.ItIsOverpriced, label: "It's overpriced" },
  { value: HiddenListingReason.IHaveAlreadyContacted, label: 'I have already contacted' },
  { value: HiddenListingReason.ItIsNoLongerAvailable, label: "It's no longer available" },
  { value: HiddenListingReason.ItIsMisdescribed, label: "It's misdescribed" },
  { value: HiddenListingReason.IThinkItIsSuspicious, label: "I think it's suspicious" },
] as const;

export const valueToLabelMap: ReadonlyMap<string, string> = new Map(
  HIDDEN_LISTING_REASON_OPTIONS.map(({ value, label }) => [value, label]),
);
