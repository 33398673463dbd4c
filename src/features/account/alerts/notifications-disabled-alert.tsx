/*
 * Warns that notifications are off for the app and offers one button, whose press goes to the
 * caller's `onOpenSettings`. It neither checks the permission nor opens the settings itself, so
 * the caller decides when it shows. `testID` names the callout; the button has a fixed id of its
 * own.
 */
import { Callout } from '@/design-system/callout';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

type Props = { onOpenSettings: () => unknown; testID?: string };

export function NotificationsDisabledAlert({
  onOpenSettings,
  testID = 'notifications-disabled-alert',
}: Props) {
  return (
    <Column marginTop="S400">
      <Callout
        testID={testID}
        variant="warning"
        align="flex-start"
        action={{
          label: 'Open device settings',
          onPress: onOpenSettings,
          testID: 'notifications-disabled-alert-settings-link',
        }}
      >
        <Text fontGroup="fork">
          <Text fontGroup="fork" fontFamily="bodySemiBold">
            Notifications are currently switched off
          </Text>
          {" for the app. To stay up to date, you'll need to go to your phone's settings to turn them on."}
        </Text>
      </Callout>
    </Column>
  );
}
