import { useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Callout } from '@/design-system/callout';
import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { openAppSettings } from '@/platform/system/app-settings';
import { AuthorizationStatus, useAuthorizationStatus } from '@/services/push';
import { useOnForeground } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { notify } from './notify';

export function CustomToastWarnNotificationDisabled({ onClose }: { onClose: () => void }) {
  const theme = useTheme();
  const { refetchAuthorizationStatus } = useAuthorizationStatus();
  const wentToSettings = useRef(false);

  const goToSettings = () => {
    openAppSettings().catch(logger.captureException);
    wentToSettings.current = true;
  };

  useOnForeground(() => {
    if (!wentToSettings.current) return;
    refetchAuthorizationStatus().then((status) => {
      if (status !== AuthorizationStatus.AUTHORIZED) return;
      notify({ type: 'success', heading: 'App notifications are turned on' });
    }, logger.captureException);
  });

  return (
    // TalkBack announces live regions, not alerts. Android would drop a view that only lays out others.
    <View aria-live="polite" collapsable={false} style={styles.toast}>
      <Callout variant="warning" action={{ label: 'Go to device settings', onPress: goToSettings }}>
        <Row align="flex-start" gap="S300">
          <Text fontFamily="bodySemiBold" style={styles.heading}>
            {"Looks like that didn't work"}
          </Text>
          <Pressable role="button" aria-label="Close" hitSlop={10} onPress={onClose} style={styles.close}>
            <Icon name="close" size={20} color={theme.colors.badgeLevel2Text} />
          </Pressable>
        </Row>
        <Text>
          You need to allow notifications for the Quarvo app in your phone settings if you want to get push
          notifications.
        </Text>
      </Callout>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  toast: { alignSelf: 'stretch', marginHorizontal: theme.space.S400, marginTop: theme.space.S400 },
  heading: { flex: 1 },
  close: { padding: theme.space.S100 },
}));
