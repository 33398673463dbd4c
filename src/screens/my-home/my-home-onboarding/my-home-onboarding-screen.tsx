import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { useHeader } from '@/design-system/header';
import { WideIllustration } from '@/design-system/illustration';
import { Column, Row } from '@/design-system/layout';
import { Container, FocusAwareStatusBar, SafeAreaView } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { openDeferredLink } from '@/features/links/intake';
import { navigateToHomeScreen, SCREEN, useAppNavigation } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { setItem, StorageKeys } from '@/storage';

const MY_HOME_ONBOARDING_SCREEN_TEST_ID = {
  screen: 'my-home-onboarding-screen',
  illustration: 'my-home-onboarding-screen-illustration',
  skipButton: 'my-home-onboarding-screen-skip-button',
  addButton: 'my-home-onboarding-screen-add-button',
} as const;

const SCREEN_TAXONOMY = { screen: 'myHomeOnboarding', activity: 'onboarding', section: 'my_home' };

export function MyHomeOnboardingScreen() {
  const navigation = useAppNavigation();

  // Unlike the route's header, this one has no back button when the app starts here.
  useHeader({});
  useAnalytics({ eventName: 'Viewed Page', taxonomy: SCREEN_TAXONOMY });

  // Seeing the invitation once is enough, however the user leaves it.
  useEffect(() => {
    setItem(StorageKeys.IS_USER_ONBOARDED, true);
  }, []);

  // The look-up can take seconds. If the user has gone the other way by then, they stay there.
  async function skip() {
    const hasOpenedLink = await openDeferredLink();
    if (!hasOpenedLink && navigation.isFocused()) navigateToHomeScreen(navigation);
  }

  return (
    <SafeAreaView edges="bottom" testID={MY_HOME_ONBOARDING_SCREEN_TEST_ID.screen} style={styles.screen}>
      <FocusAwareStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <WideIllustration
          name="myHomeOnboardingIllustration"
          testID={MY_HOME_ONBOARDING_SCREEN_TEST_ID.illustration}
        />
        <Column align="center" gap="S200" padding="S500">
          <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold" align="center">
            Hello, homeowner
          </Text>
          <Text align="center" style={styles.pitch}>
            We’ve built a tool just for you. Track what your home’s worth, what it could rent for, and how
            quickly you could sell it.
          </Text>
        </Column>
      </ScrollView>
      <Container stretch={false}>
        <Row gap="S300" padding="S500">
          <Column flex={1}>
            <Button
              variant="outlined"
              testID={MY_HOME_ONBOARDING_SCREEN_TEST_ID.skipButton}
              accessibilityLabel="Skip"
              accessibilityHint="Navigates to the home screen"
              maxFontSizeMultiplier={1}
              onPress={skip}
              style={styles.button}
            >
              Skip
            </Button>
          </Column>
          <Column flex={1}>
            <Button
              testID={MY_HOME_ONBOARDING_SCREEN_TEST_ID.addButton}
              accessibilityLabel="Next"
              accessibilityHint="Navigates to the home values look up screen"
              maxFontSizeMultiplier={1}
              onPress={() => navigation.navigate(SCREEN.PROPERTY_ADDRESS_LOOKUP, { activity: 'onboarding' })}
              style={styles.button}
            >
              Add My Home
            </Button>
          </Column>
        </Row>
      </Container>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  screen: { flex: 1, backgroundColor: colors.graphicBackgroundDefault },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  pitch: { maxWidth: 375, color: colors.inputTextPlaceholder },
  button: { flexGrow: 1, paddingHorizontal: space.S200 },
}));
