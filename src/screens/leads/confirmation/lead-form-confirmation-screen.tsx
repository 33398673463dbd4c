import { StyleSheet } from 'react-native-unistyles';

import { BackButton, Header } from '@/design-system/header';
import { Icon } from '@/design-system/icon';
import { Container, Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { SCREEN, useAppNavigation, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';

const LEAD_FORM_CONFIRMATION_SCREEN_TEST_IDS = {
  screen: 'contact-agent-confirmation-screen',
  successIcon: 'success-icon',
  successMessage: 'success-message',
} as const;

const ICON_SIZE = 50;

export function LeadFormConfirmationScreen({
  route,
}: ScreenProps<typeof SCREEN.LEAD_FORM_CONFIRMATION_SCREEN>) {
  const { colors } = useTheme();

  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: {
      ...route.params.analyticsTaxonomy,
      screen: 'contactFormConfirmation',
      activity: 'listing_contact',
    },
  });

  return (
    <Screen testID={LEAD_FORM_CONFIRMATION_SCREEN_TEST_IDS.screen}>
      <Header RightActionComponent={<LeadFormConfirmationScreenHeaderRight />} />
      <Container style={styles.message}>
        <Icon
          testID={LEAD_FORM_CONFIRMATION_SCREEN_TEST_IDS.successIcon}
          name="iconSuccess"
          size={ICON_SIZE}
          color={colors.brandPrimary}
        />
        <Text
          testID={LEAD_FORM_CONFIRMATION_SCREEN_TEST_IDS.successMessage}
          isReadNext
          role="alert"
          fontGroup="whisk"
          fontFamily="bodySemiBold"
          align="center"
        >
          Message sent, a confirmation email is on its way.
        </Text>
      </Container>
    </Screen>
  );
}

/** Returns to where the lead began. The sent form lies in between, unless questions have replaced it. */
function LeadFormConfirmationScreenHeaderRight() {
  const navigation = useAppNavigation();

  function close() {
    const below = navigation.getState().routes.at(-2);
    navigation.pop(below?.name === SCREEN.CONTACT_AGENT ? 2 : 1);
  }

  return (
    <BackButton
      icon="close"
      accessibilityLabel="Close"
      accessibilityHint="Navigates back to the listing details screen"
      onPress={close}
    />
  );
}

const styles = StyleSheet.create(({ space }) => ({
  message: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.S400,
    paddingHorizontal: space.M200,
    // As much as the header takes above, so that the message stands in the middle of the screen.
    paddingBottom: space.M400,
  },
}));
