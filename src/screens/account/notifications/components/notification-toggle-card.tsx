import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Column } from '@/design-system/layout';
import { useMoveOnChange } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { Toggle } from '@/design-system/toggle';
import { EmailFrequencySelector } from '@/features/account/alerts';
import { requestPushNotificationsPermission } from '@/services/push';
import { logger } from '@/utils/logger';

import { cardStyles } from './card-styles';

type Channel = { value: boolean; onValueChange: (isOn: boolean) => void };

type Props = {
  header: ReactNode;
  email: Channel;
  push: Channel;
  /** Offered while e-mails are on. */
  emailFrequency?: { value: number; onChange: (frequency: number) => void };
  testID: string;
};

export function NotificationToggleCard({ header, email, push, emailFrequency, testID }: Props) {
  const offersFrequency = emailFrequency !== undefined && email.value;
  useMoveOnChange(String(offersFrequency));

  function switchPush(isOn: boolean) {
    // The alert is stored whatever the answer: it starts to arrive once the phone allows it.
    if (isOn) requestPushNotificationsPermission().catch(logger.captureException);
    push.onValueChange(isOn);
  }

  return (
    <View testID={testID} style={cardStyles.frame}>
      <Column gap="S100">{header}</Column>
      <View style={cardStyles.divider} />
      <Column gap="S400">
        <Toggle label="Email" {...email} testID={`${testID}-email-toggle`} />
        {offersFrequency && (
          <Column gap="S100">
            <Text fontGroup="spoon" fontFamily="bodySemiBold">
              Email frequency
            </Text>
            <EmailFrequencySelector {...emailFrequency} testID={`${testID}-frequency`} />
          </Column>
        )}
        <Toggle label="Push" value={push.value} onValueChange={switchPush} testID={`${testID}-push-toggle`} />
      </Column>
    </View>
  );
}
