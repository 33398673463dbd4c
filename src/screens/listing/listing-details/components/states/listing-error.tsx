import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Illustration } from '@/design-system/illustration';
import { SafeAreaView } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { navigateToHomeScreen, useAppNavigation } from '@/navigation';

const LISTING_ERROR_TEST_IDS = {
  listingError: 'listing-error',
  listingErrorIcon: 'listing-error-icon',
} as const;

type Props = {
  /** Loads the listing again. Where nothing can be repeated, "Try again" starts a new search. */
  onRetry?: () => void;
};

export function ListingError({ onRetry }: Props) {
  const navigation = useAppNavigation();

  return (
    <SafeAreaView testID={LISTING_ERROR_TEST_IDS.listingError} edges="top" style={styles.page}>
      <Illustration
        testID={LISTING_ERROR_TEST_IDS.listingErrorIcon}
        name="frontDoorIllustration"
        width="100%"
        height={220}
      />
      <View role="alert" aria-live="polite" collapsable={false} style={styles.texts}>
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold" align="center">
          Something went wrong
        </Text>
        <Text align="center" style={styles.advice}>
          Please try again or contact customer support.
        </Text>
      </View>
      <Button
        variant="outlined"
        onPress={onRetry ?? (() => navigateToHomeScreen(navigation))}
        style={styles.button}
      >
        Try again
      </Button>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, sizes, space }) => ({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: sizes.XL800,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: space.S500,
    paddingHorizontal: space.M200,
  },
  texts: { gap: space.S200 },
  advice: { color: colors.inputTextPlaceholder },
  button: { borderWidth: borderWidths.buttonSecondary },
}));
