import { memo } from 'react';

import type { MyHomeProperty } from '@/features/property/vocabulary';
import { SCREEN, useAppNavigation } from '@/navigation';

import type { NewsfeedCardModel } from '../model/types';
import { trackCardPress } from '../tracking';
import { BuyerDemandCard, MarketActivityCard } from './demand-cards';
import { NewListingCard, RecentlySoldCard } from './listing-cards';
import { MarketReportCard } from './market-report-card';
import { MortgageUpdateCard, ValuationChangeCard } from './own-home-cards';

type Props = { card: NewsfeedCardModel; property: MyHomeProperty; onNavigateToSell: () => void };

/** Which component draws a card, and where it leads. */
export const FeedItem = memo(function FeedItem({ card, property, onNavigateToSell }: Props) {
  const navigation = useAppNavigation();
  const { uprn } = property;

  function leadOn() {
    switch (card.type) {
      case 'valuation_change':
        return onNavigateToSell();
      case 'buyer_demand':
        return navigation.navigate(SCREEN.BUYER_DEMAND, { uprn });
      case 'market_report':
        return navigation.navigate(SCREEN.LOCAL_MARKET_STATS, { property });
      case 'market_activity':
        return navigation.navigate(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, { uprn });
      case 'mortgage_expiry':
        return navigation.navigate(SCREEN.NUSK_HANDOVER_SCREEN, { uprn });
      case 'new_listing':
      case 'recently_sold':
        return navigation.navigate(SCREEN.MY_HOME_LISTING_CARD, { listingId: card.listingId });
    }
  }

  function press() {
    trackCardPress(card.type, uprn);
    leadOn();
  }

  switch (card.type) {
    case 'valuation_change':
      return <ValuationChangeCard card={card} onPress={press} />;
    case 'buyer_demand':
      return <BuyerDemandCard card={card} onPress={press} />;
    case 'market_report':
      return <MarketReportCard card={card} onPress={press} />;
    case 'market_activity':
      return <MarketActivityCard card={card} property={property} onPress={press} />;
    case 'mortgage_expiry':
      return <MortgageUpdateCard card={card} onPress={press} />;
    case 'new_listing':
      return <NewListingCard card={card} onPress={press} />;
    case 'recently_sold':
      return <RecentlySoldCard card={card} onPress={press} />;
  }
});
