/*
 * Asks the user to confirm the deletion of the account and then starts it with a mail. The delete
 * button works once the user has been loaded in full and the declaration is ticked. Pressing it
 * hands the user to requestDeletion, and the outcome decides what follows: home after a success,
 * no change after a cancellation, a message after a failure. `isDeleting` spans that whole call
 * and also holds back the other things this screen does when there is no user.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { PRIVACY_CONTACT_EMAIL } from '@/config';
import { Button } from '@/design-system/button';
import { Checkbox } from '@/design-system/checkbox';
import { Link } from '@/design-system/link';
import { ReplayMask } from '@/design-system/replay-mask';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { notify, notifyFailure } from '@/design-system/toast';
import { sizes } from '@/design-system/tokens';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { useWhereabouts } from '@/features/common/whereabouts';
import { navigateToHomeScreen, SCREEN, type ScreenProps } from '@/navigation';
import { NoMailAppError } from '@/platform/system/mail';
import { trackEvent, useAnalytics } from '@/services/analytics';
import { useFetchUser, type KnownUser } from '@/services/current-user';
import { logger } from '@/utils/logger';

import { accountTaxonomy, pageView } from '../account-events';
import { AccountLoadFailed } from '../account-load-failed';
import { Page } from '../page';
import { requestDeletion } from './request-deletion';

const ACCOUNT_DELETION_SCREEN_TEST_ID = {
  userEmail: 'account-deletion-screen-user-email',
  privacyPolicyLink: 'account-deletion-screen-privacy-policy-link',
  termsCheckbox: 'account-deletion-screen-terms-checkbox',
  touchableLabel: 'account-deletion-screen-terms-label',
  deleteAccountButton: 'account-deletion-screen-delete-account-button',
  skipDeletionButton: 'account-deletion-screen-skip-deletion-button',
} as const;

/**
 * Serves as both the visible label and the accessibility hint, so the two cannot come to differ.
 */
const DECLARATION = 'I understand this action cannot be undone and want to permanently delete this account.';

/**
 * The user has to write that mail elsewhere, and needs time to note the address. It comes early, as a small phone with
 * large type cuts off the end.
 */
function tellAddress() {
  notify({
    type: 'error',
    heading: 'Something went wrong',
    text: `Please write to ${PRIVACY_CONTACT_EMAIL} to delete your account.`,
    visibilityTime: 15_000,
  });
}

/** The mail names the account, and its source decides about the Apple token. A field that failed is undefined. */
const isComplete = (user: KnownUser | undefined) =>
  user?.userId !== undefined && user.email !== undefined && user.registrationSources !== undefined;

export function AccountDeletionScreen({ navigation }: ScreenProps<typeof SCREEN.ACCOUNT_DELETION>) {
  const { userResponse, loading, refetch } = useFetchUser();
  // A user with a failed field counts as no user at all, which leads to the retry page instead of
  // a form that could not be sent. Null passes this check, as it is undefined that marks a failed
  // field.
  const user = isComplete(userResponse?.user) ? userResponse?.user : undefined;
  const { colors, isDark } = useTheme();
  // The failure colour is the same in both themes, and cannot be read on the dark one.
  const warning = { color: isDark ? colors.functionalFailureContrast : colors.functionalFailure };
  // Asked again after the deletion has finished, because the user can open another screen while
  // the mail app or the sign-out is still at work.
  const { isHere } = useWhereabouts();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  // Decides both whether the button can be pressed and whether it has the warning colour. While
  // the user is loading this is false, even if the box is ticked already.
  const canDelete = isConfirmed && user !== undefined;

  useAnalytics(pageView('deleteAccount'));
  // A deletion signs the user out as well, and has its own way on.
  useSignInFirst({ when: !isDeleting });

  // Never rejects because of the deletion: each failure ends in a log entry and a message, and the
  // screen stays open for another try.
  async function deleteAccount() {
    trackEvent({ eventName: 'Click Delete Account Email', taxonomy: accountTaxonomy('deleteAccount') });
    // A null userId gets past isComplete, but the mail has to name the account by it, so nothing
    // is started. The press has been tracked by then.
    if (!user?.userId) return;
    // Has to come before the wait. The sign-out happens inside requestDeletion, and by then the
    // sign-in check and the retry page must already be switched off.
    setIsDeleting(true);
    try {
      // False means that the user cancelled the Apple sign-in. No mail was opened and the user is
      // still signed in, so the screen stays as it was, with the box ticked and no message.
      const isDeleted = await requestDeletion(user);
      // A user who has opened another screen meanwhile stays there.
      if (isDeleted && isHere()) navigateToHomeScreen(navigation, 'reset');
    } catch (error) {
      // Both kinds of failure are logged. Without a mail app a retry would not help, so that case
      // gets the address to write to; for others the general message is enough.
      logger.captureException(error);
      if (error instanceof NoMailAppError) tellAddress();
      else notifyFailure();
    } finally {
      // Runs after a success, a cancellation and a failure alike. After a success it comes later
      // than the navigation; released any earlier, the sign-in check would step in for a user who
      // has just been signed out.
      setIsDeleting(false);
    }
  }

  function openPrivacyPolicy() {
    trackEvent(pageView('privacyPolicy'));
    navigation.navigate(SCREEN.LEGAL_SCREEN, { path: 'privacy' });
  }

  // The retry page is for a load that has ended without a complete user. During a deletion the
  // user may vanish through the sign-out, and that must not look like a failed load.
  if (!user && !loading && !isDeleting) {
    return (
      <Page>
        <AccountLoadFailed onRetry={refetch} />
      </Page>
    );
  }
  // Also shown while the user is loading: a skeleton takes the place of the address, and the
  // delete button stays disabled until canDelete holds.
  return (
    <Page>
      <Text
        role="heading"
        fontGroup="plate"
        fontFamily="bodySemiBold"
        accessibilityHint="confirms you want to delete account"
      >
        Are you sure you want to delete your account?
      </Text>
      <ReplayMask>
        {user ? (
          <Text
            testID={ACCOUNT_DELETION_SCREEN_TEST_ID.userEmail}
            fontFamily="bodySemiBold"
            accessibilityHint="displays your email address"
            style={warning}
          >
            {user.email}
          </Text>
        ) : (
          <Skeleton width={sizes.XL100} height={sizes.M100} />
        )}
      </ReplayMask>
      <Text style={warning}>
        By deleting your account you’ll no longer be able to access it. You’ll lose any information you’ve
        added to it on the Quarvo or Vennmark websites. We’ll remove any personal information about you too
        and send you a confirmation email once we’ve permanently deleted your account. The whole process can
        take up to 30 days.
      </Text>
      <View testID={ACCOUNT_DELETION_SCREEN_TEST_ID.touchableLabel} style={styles.confirmation}>
        <Checkbox
          testID={ACCOUNT_DELETION_SCREEN_TEST_ID.termsCheckbox}
          label={DECLARATION}
          accessibilityLabel="Confirm account deletion"
          // TalkBack reads the label above in place of the sentence.
          accessibilityHint={DECLARATION}
          value={isConfirmed}
          onValueChange={setIsConfirmed}
        />
      </View>
      <Text>
        {"User data will be processed in line with Quarvo's "}
        <Link
          underline
          testID={ACCOUNT_DELETION_SCREEN_TEST_ID.privacyPolicyLink}
          accessibilityHint="navigates to Privacy notice screen"
          onPress={openPrivacyPolicy}
        >
          Privacy Policy
        </Link>
        .
      </Text>
      <Button
        testID={ACCOUNT_DELETION_SCREEN_TEST_ID.deleteAccountButton}
        variant="outlined"
        accessibilityLabel="Delete account"
        accessibilityHint="Navigates to the user's email, to begin the process of account deletion"
        disabled={!canDelete}
        loading={isDeleting}
        fontColor={canDelete ? warning.color : undefined}
        style={canDelete && { borderColor: warning.color }}
        onPress={deleteAccount}
      >
        Yes, delete my account
      </Button>
      <Button
        testID={ACCOUNT_DELETION_SCREEN_TEST_ID.skipDeletionButton}
        variant="outlined"
        accessibilityLabel="Keep my account"
        accessibilityHint="Skips the account deletion process "
        onPress={() => navigation.goBack()}
      >
        No, keep my account
      </Button>
    </Page>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  confirmation: { maxWidth: '85%', marginVertical: space.S200 },
}));
