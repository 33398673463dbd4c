import { useMemo } from 'react';

import { getAgentValuationUrl } from '@/features/property/vocabulary';
import { navigate, SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

export const EVENT_CATEGORY = 'repayment_calculator';

/** Each closes the calculator first, so that the next screen opens over the one that it was opened from. */
export function useWaysOut(uprn: string) {
  const navigation = useAppNavigation();

  return useMemo(() => {
    const closeAnd = (open: () => void) => () => {
      navigation.goBack();
      open();
    };

    return {
      onMortgageOptionsTap: closeAnd(() => {
        trackEvent({
          eventName: 'Nusk Outbound Click',
          eventCategory: EVENT_CATEGORY,
          eventAction: 'click',
          eventLabel: 'get_mortgage',
        });
        navigate(SCREEN.NUSK_HANDOVER_SCREEN, { uprn });
      }),
      onLinkTap: closeAnd(() =>
        navigate(SCREEN.WEB_VIEW, {
          title: 'Book an agent valuation',
          url: getAgentValuationUrl(uprn),
          screenName: SCREEN.LOCAL_MARKET_STATS,
          withCredentials: true,
        }),
      ),
    };
  }, [navigation, uprn]);
}
