export const SenderPropertyStatus = {
  FirstTimeBuyer: 'first_time_buyer',
  LookingToInvest: 'looking_to_invest',
  NoPropertyToSell: 'no_property_to_sell',
  OfferOnOwnProperty: 'offer_on_own_property',
  Other: 'other',
  PropertyToLet: 'property_to_let',
  PropertyToSell: 'property_to_sell',
  RecentlySold: 'recently_sold',
} as const;
export type SenderPropertyStatus = (typeof SenderPropertyStatus)[keyof typeof SenderPropertyStatus];
