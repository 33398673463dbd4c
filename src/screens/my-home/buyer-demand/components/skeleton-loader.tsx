import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Container, Screen } from '@/design-system/screen';
import { Skeleton } from '@/design-system/skeleton';
import { radii } from '@/design-system/tokens';

const BUYER_DEMAND_SCREEN_SKELETON_TEST_ID = 'buyer-demand-screen-skeleton-loader';

const ROUNDED = { borderRadius: radii[500] };

export function BuyerDemandScreenSkeletonLoader() {
  return (
    <Screen testID={BUYER_DEMAND_SCREEN_SKELETON_TEST_ID}>
      <Column align="center" gap="S200" padding="S500" style={styles.header}>
        <Skeleton width={180} height={20} />
        <Skeleton width={120} height={16} />
        <Skeleton width={100} height={32} />
        <Row gap="S200" marginTop="S400">
          {[0, 1, 2, 3].map((key) => (
            <Skeleton key={key} width={80} height={36} style={ROUNDED} />
          ))}
        </Row>
      </Column>
      <Container>
        <Column gap="S400" paddingHorizontal="S400" paddingVertical="S500">
          <Skeleton width={200} height={22} />
          {[16, 44, 100, 200].map((height) => (
            <Skeleton key={height} width="auto" height={height} />
          ))}
        </Column>
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors }) => ({ header: { backgroundColor: colors.brandPrimaryT4 } }));
