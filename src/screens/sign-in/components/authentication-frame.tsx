import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { AuthenticationType } from '@/config';
import { BackButton, Header } from '@/design-system/header';
import { SafeAreaView } from '@/design-system/screen';

import { FormPage } from './form-page';

export const AUTHENTICATION_SCREEN_TEST_ID = {
  screen: 'authentication-screen',
  header: 'authentication-screen-header',
  registrationForm: 'authentication-screen-registration-form',
  signInForm: 'authentication-screen-sign-in-form',
  socialAuthentication: 'authentication-screen-social-authentication',
  otpScreen: 'authentication-screen-one-time-passcode',
  otpGenerateForm: 'authentication-screen-one-time-passcode-generate-form',
  otpVerifyForm: 'authentication-screen-one-time-passcode-verify-form',
} as const;

const AUTHENTICATION_SCREEN_HEADER_TEST_ID = {
  headerTitle: 'authentication-screen-header-title',
  headerCloseButton: 'authentication-screen-header-close-button',
} as const;

type FrameProps = { header: ReactNode; children: ReactNode; testID: string };

export function AuthenticationFrame({ header, children, testID }: FrameProps) {
  return (
    <SafeAreaView edges="top" testID={testID} style={styles.screen}>
      {header}
      <FormPage>{children}</FormPage>
    </SafeAreaView>
  );
}

type HeaderProps = {
  authenticationType: AuthenticationType;
  showTitle?: boolean;
  customTitle?: string;
  /** The screen takes known and new users alike, and its title says so. */
  unifiedFlow?: boolean;
  testID?: string;
};

export function AuthenticationScreenHeader({
  authenticationType,
  showTitle = true,
  customTitle,
  unifiedFlow = false,
  testID = AUTHENTICATION_SCREEN_TEST_ID.header,
}: HeaderProps) {
  const isSignIn = authenticationType === AuthenticationType.SIGN_IN;
  const signInTitle = unifiedFlow ? 'Sign in or register' : 'Sign in';
  const title = customTitle ?? (isSignIn ? signInTitle : 'Create account');

  return (
    <View testID={testID}>
      <Header
        title={showTitle ? title : undefined}
        titleTestID={AUTHENTICATION_SCREEN_HEADER_TEST_ID.headerTitle}
        backgroundColor="transparent"
        safeAreaEdges={[]}
        RightActionComponent={
          <BackButton
            icon="close"
            testID={AUTHENTICATION_SCREEN_HEADER_TEST_ID.headerCloseButton}
            accessibilityLabel="Close"
            accessibilityHint={`Closes the ${isSignIn ? signInTitle : 'Registration'} screen`}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.graphicBackgroundDefault },
}));
