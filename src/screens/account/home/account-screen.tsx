import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';
import { useTheme } from '@/design-system/theme';
import { NetworkIssueView } from '@/features/common/network-issue';
import { useNetworkStatus } from '@/platform/system/network-status';
import { useAnalytics } from '@/services/analytics';

import { pageView } from '../account-events';
import { AccountView } from './components/account-view';
import { SignOutButton } from './components/sign-out-button';
import { SkeletonLoader } from './components/skeleton-loader';

const TEST_ID = 'account-screen';

export function AccountScreen() {
  const { isInternetReachable, isLoading } = useNetworkStatus();
  const { brandPrimaryT4 } = useTheme().colors;

  useAnalytics(pageView('accountLanding'));

  if (isInternetReachable === false) {
    return (
      <Screen testID={TEST_ID} backgroundColor={brandPrimaryT4} style={{ backgroundColor: brandPrimaryT4 }}>
        <NetworkIssueView />
        <Container stretch={false}>
          <SignOutButton style={styles.foot} />
        </Container>
      </Screen>
    );
  }
  return (
    <Screen testID={TEST_ID} preset="scroll" safeAreaEdges={['top']}>
      <Container stretch={false}>
        {isLoading ? <SkeletonLoader testID="account-screen-skeleton-loader" /> : <AccountView />}
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  foot: { marginHorizontal: space.S400, marginBottom: space.S500 },
}));
