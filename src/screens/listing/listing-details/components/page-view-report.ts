import { getSemanticScoreContextDim, useAnalytics } from '@/services/analytics';

import { getPageTaxonomy } from '../listing-details';
import type { ListingSectionProps } from '../section-props';
import { useNearestCharger } from '../use-nearest-charger';

/** A component and not a hook, so that the answer it waits for does not redraw the page. */
export function PageViewReport({ listing, featuredType, semanticScore }: ListingSectionProps) {
  const { charger, loading } = useNearestCharger(listing);

  useAnalytics({
    ready: !loading,
    eventName: 'Viewed Page',
    taxonomy: {
      ...getPageTaxonomy(listing),
      ecommerce_variant: featuredType ?? undefined,
      context_dim_1: charger && 'has_ev_charging',
      context_dim_2: getSemanticScoreContextDim(semanticScore),
    },
  });

  return null;
}
