import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { BackButton, useHeader } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import { useTheme } from '@/design-system/theme';
import { NetworkIssueView } from '@/features/common/network-issue';
import { useAppNavigation } from '@/navigation';
import { useNetworkStatus } from '@/platform/system/network-status';

export function NetworkIssueScreen() {
  const navigation = useAppNavigation();
  const { isInternetReachable } = useNetworkStatus();
  const backgroundColor = useTheme().colors.brandPrimaryT4;

  useHeader(
    {
      title: '',
      hideBackButton: true,
      backgroundColor,
      RightActionComponent: <BackButton icon="close" accessibilityLabel="Close" />,
    },
    [backgroundColor],
  );

  // Only while focused, or going back would close another screen.
  useFocusEffect(
    useCallback(() => {
      if (isInternetReachable && navigation.canGoBack()) navigation.goBack();
    }, [isInternetReachable, navigation]),
  );

  return (
    <Screen>
      <NetworkIssueView />
    </Screen>
  );
}
