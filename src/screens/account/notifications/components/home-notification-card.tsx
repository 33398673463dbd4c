/*
 * Connects the e-mail and push switches of one home to its stored alert permissions. Each switch
 * shows the user's unsaved choice if there is one and the stored value otherwise, and saves its
 * own channel alone. Both report through one toast helper, and the drawing is left to
 * `NotificationToggleCard`.
 */
import type { ReactNode } from 'react';

import {
  holdBackPushNudge,
  PropertyConsentType,
  updatePermissions,
  type AlertChanges,
} from '@/features/property/tracking';
import { BASE_TAXONOMY } from '@/features/property/vocabulary';
import type { PropertyListItemFragment } from '@/graphql';
import { mapPermissionsToConsent } from '@/services/current-user';

import { useNewestChoice, useOutcomeToasts } from '../../settings/use-newest-choice';
import { NotificationToggleCard } from './notification-toggle-card';

/**
 * The address's own number comes first, and the property's is used only when that is null or
 * undefined.
 */
export const getUprn = ({ address, uprn }: PropertyListItemFragment) => address?.uprn ?? uprn;

type Props = { property: PropertyListItemFragment; header: ReactNode; testID: string };

type Switch = { uprn: string; control: keyof AlertChanges; tellOutcome: ReturnType<typeof useOutcomeToasts> };

/**
 * The control key holds both the home and the channel, so choices for two homes, or for e-mail and
 * push of one home, stay apart.
 */
function useAlertSwitch({ uprn, control, tellOutcome }: Switch, isStoredOn: boolean) {
  const [pending, choose] = useNewestChoice({
    control: `home ${uprn} ${control}`,
    save: (alerts: AlertChanges) => {
      const type = PropertyConsentType.PERMISSIONS;
      return updatePermissions({ type, uprn, alerts, analytics: BASE_TAXONOMY, suppressNotification: true });
    },
    tellOutcome: (isStored, _alerts, outcome) => {
      // A home that is no longer tracked has had its own toast.
      if (outcome !== 'not-tracked') tellOutcome(isStored, control);
    },
  });

  // `??` matters here: a pending `false` must win over a stored `true`, or a switch just turned
  // off would jump back on.
  return {
    value: pending?.[control] ?? isStoredOn,
    onValueChange: (isOn: boolean) => {
      // Only turning push off holds back the nudge; turning it on, or changing e-mail, leaves it
      // alone.
      if (control === 'push' && !isOn) holdBackPushNudge();
      choose({ [control]: isOn });
    },
  };
}

/** The alerts of one of the user's homes. */
export function HomeNotificationCard({ property, header, testID }: Props) {
  const uprn = getUprn(property);
  const tellOutcome = useOutcomeToasts('My Home notifications');
  // A property that isn't tracked has no permission ids, so undefined is passed on here.
  const stored = mapPermissionsToConsent(property.trackedProperty?.permissions?.ids);
  const email = useAlertSwitch({ uprn, control: 'email', tellOutcome }, stored.emailNotification);
  const push = useAlertSwitch({ uprn, control: 'push', tellOutcome }, stored.pushNotification);

  return <NotificationToggleCard testID={testID} header={header} email={email} push={push} />;
}
