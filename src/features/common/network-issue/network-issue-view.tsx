import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Stack } from '@/design-system/layout';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';

import { DogEatingJourneyLine } from './dog-eating-journey-line';

const NETWORK_ISSUE_TEST_ID = { images: 'network-issue-image' };

export function NetworkIssueView() {
  return (
    <View style={styles.view}>
      <Container style={styles.content}>
        <Stack gap="S200" paddingHorizontal="S400">
          <Text role="heading" fontGroup="kettle" fontFamily="bodySemiBold" align="center">
            No internet connection
          </Text>
          <Text fontGroup="whisk" align="center">
            Please check your signal or wi-fi.
          </Text>
        </Stack>
        <DogEatingJourneyLine testID={NETWORK_ISSUE_TEST_ID.images} width="100%" height={sizes.XL300} />
      </Container>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  view: { flex: 1, backgroundColor: theme.colors.brandPrimaryT4 },
  // The padding balances the header above, so that the content stands in the middle of the screen.
  content: { justifyContent: 'center', gap: theme.space.S400, paddingBottom: theme.sizes.M400 },
}));
