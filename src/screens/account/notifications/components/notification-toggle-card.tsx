import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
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
  /**
   * Offered while e-mails are on. With `staysDimmed` it can still be seen while they are off, so that no switch of this
   * card or the next moves.
   */
  emailFrequency?: { value: number; onChange: (frequency: number) => void; staysDimmed: boolean };
  testID: string;
};

export function NotificationToggleCard({ header, email, push, emailFrequency, testID }: Props) {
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
        {emailFrequency && (email.value || emailFrequency.staysDimmed) && (
          <Column
            gap="S100"
            aria-hidden={!email.value}
            // Or the Tab key would reach them, and a choice there would switch e-mails on again.
            {...{ inert: !email.value }}
            style={!email.value && styles.dimmed}
          >
            <Text fontGroup="spoon" fontFamily="bodySemiBold">
              Email frequency
            </Text>
            <EmailFrequencySelector
              value={emailFrequency.value}
              onChange={emailFrequency.onChange}
              testID={`${testID}-frequency`}
            />
          </Column>
        )}
        <Toggle label="Push" value={push.value} onValueChange={switchPush} testID={`${testID}-push-toggle`} />
      </Column>
    </View>
  );
}

const styles = StyleSheet.create(({ opacities }) => ({
  dimmed: { opacity: opacities[500], pointerEvents: 'none' },
}));
