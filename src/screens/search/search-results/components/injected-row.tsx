import { useIsFocused } from '@react-navigation/native';
import { memo, type ComponentProps } from 'react';
import { View } from 'react-native';

import { ExperianAd, GamAdSlot, NativeAd, type NativeAdProps } from '@/features/common/ads';
import { useColumnCount } from '@/features/listing/grid';

import { NewHomesListingCarousel } from '../new-homes';
import type { InjectedItem } from '../result-rows';
import { SemanticFeedbackCard } from '../semantic-feedback';
import type { RowContext } from '../use-result-rows';

export const ROW_GAP = 15;

// These rows bring the gap below them along, so that one with nothing to show leaves no trace.
const GAP_BELOW = { marginBottom: ROW_GAP };

type Props = { item: InjectedItem; context: RowContext; isAdVisible: boolean };

export const InjectedRow = memo(function InjectedRow({ item, context, isAdVisible }: Props) {
  switch (item.type) {
    case 'ad':
      return (
        <ResultsAd
          adUnitId={context.adUnitId}
          adAnalytics={context.adAnalytics}
          slotPosition={item.slotPosition}
          correlator={context.correlator}
          isVisible={isAdVisible}
        />
      );
    case 'semantic_feedback':
      // Keyed, so that each search asks anew.
      return <Feedback key={context.correlator} onRatingSelected={context.onSemanticFeedbackRated} />;
    case 'experian_ad':
      return <ExperianAd adUnitId={context.experianAdUnitId} style={GAP_BELOW} />;
    case 'new_homes_listing_carousel':
      return (
        <NewHomesListingCarousel
          search={context.search}
          resetAdPositions={context.resetAdPositions}
          style={GAP_BELOW}
        />
      );
  }
});

function Feedback(props: ComponentProps<typeof SemanticFeedbackCard>) {
  // A grid spaces its own cells.
  const isAlone = useColumnCount() === 1;
  return (
    <View style={isAlone && GAP_BELOW}>
      <SemanticFeedbackCard {...props} />
    </View>
  );
}

/** The list takes its rows for viewable even while another screen covers it. */
function ResultsAd({ isVisible, ...props }: NativeAdProps) {
  const isFocused = useIsFocused();
  return (
    <NativeAd {...props} slot={GamAdSlot.LSRP_INLINE} isVisible={isVisible && isFocused} style={GAP_BELOW} />
  );
}
