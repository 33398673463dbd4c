/*
 * Shows the remortgage question for the home named by the route's uprn. The loaded property feeds
 * the address and the page view, while the form itself gets the uprn from the route and so works
 * without it.
 */
import { useHeader } from '@/design-system/header';
import { useSignInFirst } from '@/features/account/sign-in-first';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { getAddressLine, useKeptHome, useProperty } from '@/services/property';

import { RemortgageDataScreenHeaderLeft } from './components/header-left';
import { RemortgageForm } from './components/remortgage-form';
import { RemortgageDataScreenSkeletonLoader } from './components/skeleton-loader';
import { SCREEN_TAXONOMY } from './constants';

export function RemortgageDataCaptureScreen({ route }: ScreenProps<typeof SCREEN.REMORTGAGE_DATA_CAPTURE>) {
  const { uprn, isDeepLink = false } = route.params;
  const { data, loading } = useProperty({ uprn });
  const property = useKeptHome(data?.property, uprn);

  useHeader(
    { title: 'Mortgage reminders', LeftActionComponent: <RemortgageDataScreenHeaderLeft uprn={uprn} /> },
    [uprn],
  );
  useSignInFirst({
    action: { type: 'navigate-to-remortgage', meta: { uprn } },
    when: isDeepLink,
    closesTo: 'this-screen',
  });
  // Held back until there is a property, so a home that fails to load sends no page view.
  useAnalytics({
    eventName: 'Viewed Page',
    uprn: property?.uprn,
    taxonomy: SCREEN_TAXONOMY,
    ready: Boolean(property),
  });

  // A reload with a property at hand keeps the form mounted, and with it the answers given so far.
  if (loading && !property) return <RemortgageDataScreenSkeletonLoader />;

  // The question can be answered without the address, so a home that failed to load does not stop it.
  return (
    <RemortgageForm
      key={uprn}
      uprn={uprn}
      loadedUprn={property?.uprn}
      address={getAddressLine(property?.address)}
    />
  );
}
