import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Container, FocusAwareStatusBar } from '@/design-system/screen';

import { useRouter } from './use-router';

const SPLASH_SCREEN_TEST_ID = { screen: 'splash-screen', loader: 'splash-screen-loader' };

export function SplashScreen() {
  useRouter();

  return (
    <View testID={SPLASH_SCREEN_TEST_ID.screen} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" navigationBarStyle="light-content" />
      <Container style={styles.content}>
        <LoadingSpinner
          testID={SPLASH_SCREEN_TEST_ID.loader}
          size="large"
          color={({ colors }) => colors.textContrast}
        />
      </Container>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.buttonPrimaryBackgroundDefault },
  content: { alignItems: 'center', justifyContent: 'center' },
}));
