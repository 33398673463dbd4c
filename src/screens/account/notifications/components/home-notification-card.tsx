import type { ReactNode } from 'react';

import { PropertyConsentType, updatePermissions, type PropertyConsent } from '@/features/property/tracking';
import { BASE_TAXONOMY } from '@/features/property/vocabulary';
import type { PropertyListItemFragment } from '@/graphql';
import { mapPermissionsToConsent } from '@/services/current-user';

import { useNewestChoice, useOutcomeToasts } from '../../settings/use-newest-choice';
import { NotificationToggleCard } from './notification-toggle-card';

export const getUprn = ({ address, uprn }: PropertyListItemFragment) => address?.uprn ?? uprn;

type Props = { property: PropertyListItemFragment; header: ReactNode; testID: string };

/** The alerts of one of the user's homes. Every save carries both channels, as they are shown. */
export function HomeNotificationCard({ property, header, testID }: Props) {
  const uprn = getUprn(property);
  const tellOutcome = useOutcomeToasts('My Home notifications');

  const [pending, choose] = useNewestChoice({
    record: `home ${uprn}`,
    save: (consent: PropertyConsent) =>
      updatePermissions({
        type: PropertyConsentType.PERMISSIONS,
        uprn,
        relationship: property.trackedProperty?.relationship ?? null,
        analytics: BASE_TAXONOMY,
        consent,
        suppressNotification: true,
      }),
    tellOutcome,
  });
  const shown = pending ?? mapPermissionsToConsent(property.trackedProperty?.permissions?.ids);

  return (
    <NotificationToggleCard
      testID={testID}
      header={header}
      email={{
        value: shown.emailNotification,
        onValueChange: (emailNotification) => choose({ ...shown, emailNotification }),
      }}
      push={{
        value: shown.pushNotification,
        onValueChange: (pushNotification) => choose({ ...shown, pushNotification }),
      }}
    />
  );
}
