import { memo, useCallback, useMemo } from 'react';

import type { ContactKind } from '@/features/listing/lead-buttons';
import type { ListingItem } from '@/features/listing/model';
import { ListingCard } from '@/features/listing/card';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import type { InjectedItem, SearchResultsListItem } from '../result-rows';
import { getCardTaxonomy } from '../results-analytics';

type Props = {
  item: Exclude<SearchResultsListItem, InjectedItem>;
  index: number;
  isTopLead: boolean;
  onSelectListing: (listing: ListingItem, index: number) => void;
  onPressContactAgent: (listing: ListingItem, index: number, kind: ContactKind) => void;
};

export const SearchResultsItem = memo(function SearchResultsItem({
  item,
  index,
  isTopLead,
  onSelectListing,
  onPressContactAgent,
}: Props) {
  const showsMatch = useIsFlagOn(AmplitudeFlag.SEMANTIC_SEARCH);
  const analytics = useMemo(() => getCardTaxonomy(item, index), [item, index]);
  const select = useCallback(() => onSelectListing(item, index), [onSelectListing, item, index]);
  const contactAgent = useCallback(
    (kind: ContactKind) => onPressContactAgent(item, index, kind),
    [onPressContactAgent, item, index],
  );

  return (
    <ListingCard
      listing={item}
      testID={`search-result-listing-card-${index}`}
      index={index + 1}
      form="result"
      showSemanticMatchIndicator={showsMatch}
      scarcityLabel={isTopLead ? 'hotProperty' : undefined}
      analytics={analytics}
      onPress={select}
      onContactAgentPress={contactAgent}
    />
  );
});
