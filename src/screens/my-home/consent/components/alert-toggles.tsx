import { StyleSheet } from 'react-native-unistyles';

import { Callout } from '@/design-system/callout';
import { Column } from '@/design-system/layout';
import { Link } from '@/design-system/link';
import { Text } from '@/design-system/text';
import {
  NotificationsDisabledAlert,
  NotificationToggles,
  type NotificationToggleRow,
} from '@/features/account/alerts';
import { AuthorizationStatus } from '@/services/push';

import { PROPERTY_CONSENT_PREFERENCES_SCREEN_TEST_ID as TEST_ID } from '../test-ids';
import type { AlertChoices } from '../use-alert-choices';

type Props = { choices: AlertChoices; handleSaveSettings: () => void };

export function AlertToggles(props: Props) {
  const { shown, toggleEmail } = props.choices;
  const emailRow: NotificationToggleRow = {
    type: 'email',
    label: 'Email notifications',
    testID: TEST_ID.emailToggle,
    value: shown.emailNotification,
    onToggle: toggleEmail,
  };

  return <NotificationToggles notifications={[pushToggleStatesMapper(props), emailRow]} />;
}

function pushToggleStatesMapper({ choices, handleSaveSettings }: Props): NotificationToggleRow {
  const row: NotificationToggleRow = {
    type: 'push',
    label: 'Push notifications',
    testID: TEST_ID.pushToggle,
    value: choices.shown.pushNotification,
    onToggle: choices.togglePush,
  };

  switch (choices.authorizationStatus) {
    case AuthorizationStatus.AUTHORIZED:
      return {
        ...row,
        hintComponent: choices.wasDirectedToSettings && <InfoHint handleSaveSettings={handleSaveSettings} />,
      };
    case AuthorizationStatus.NOT_DETERMINED:
      return { ...row, onToggle: choices.askForPermission };
    default:
      return {
        ...row,
        disabled: true,
        hintComponent: <NotificationsDisabledAlert onOpenSettings={choices.openSettings} />,
      };
  }
}

/** A reminder to save: after allowing notifications on the phone, users easily think that they are done. */
function InfoHint({ handleSaveSettings }: Pick<Props, 'handleSaveSettings'>) {
  return (
    <Column marginTop="S400">
      <Callout variant="info" icon="notificationOn">
        <Text fontGroup="fork" fontFamily="bodySemiBold">
          {'Remember to '}
          <Link
            underline
            fontGroup="fork"
            fontFamily="bodySemiBold"
            onPress={handleSaveSettings}
            style={styles.link}
          >
            save your preferences
          </Link>
        </Text>
      </Callout>
    </Column>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  // The callout stays pale in the dark theme.
  link: { color: colors.palette.purpleDark },
}));
