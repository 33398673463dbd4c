import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { AuthenticationNetwork } from '@/config';
import { WarningIcon } from '@/design-system/callout';
import { NavLink } from '@/design-system/nav-link';
import { Text } from '@/design-system/text';
import { useIsDarkModeEnabled, useTheme } from '@/design-system/theme';
import { sizes } from '@/design-system/tokens';
import { SCREEN } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import type { KnownUser } from '@/services/current-user';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { LANDING_TAXONOMY, pageView } from '../../account-events';
import { AccountLoadFailed } from '../../account-load-failed';
import { HELP_CENTRE } from '../../help-centre';
import { useAreNotificationsBlocked } from '../../settings/use-are-notifications-blocked';

type Props = { user: KnownUser | undefined; onRetry: () => unknown };

export function Menu({ user, onRetry }: Props) {
  const hasSearchPreferences = useIsFlagOn(AmplitudeFlag.NEW_SEARCH_SCREEN_V3);
  const hasNotificationCentre = useIsFlagOn(AmplitudeFlag.NOTIFICATION_CENTRE);
  const hasDarkMode = useIsDarkModeEnabled();

  const isSignedIn = user?.loggedIn;
  // The address and password of a Google or Apple account are not ours to change.
  const isOwnAccount =
    isSignedIn && user.registered && user.registrationSources?.includes(AuthenticationNetwork.KVR);

  return (
    <>
      {isSignedIn && (
        <Section title="Preferences" testID="account-screen-preferences-header">
          <NavLink
            label="Hidden listings"
            testID="account-screen-hidden-listings-button"
            to={{ screen: SCREEN.HIDDEN_LISTINGS_SCREEN }}
          />
          {hasSearchPreferences && (
            <NavLink
              label="Search preferences"
              testID="account-screen-search-preferences-button"
              to={{ screen: SCREEN.SEARCH_PREFERENCES }}
            />
          )}
          {hasNotificationCentre && (
            <NavLink
              showNewPill
              label="Notification preferences"
              testID="account-screen-notification-preferences-button"
              to={{ screen: SCREEN.NOTIFICATION_PREFERENCES }}
              endAdornment={<NotificationWarningBadge />}
            />
          )}
        </Section>
      )}

      {hasDarkMode && (
        <Section title="App settings" testID="account-screen-app-settings-header">
          <NavLink
            label="Appearance"
            testID="account-screen-appearance-button"
            to={{ screen: SCREEN.APPEARANCE }}
          />
        </Section>
      )}

      {isOwnAccount && (
        <Section title="Personal details" testID="account-screen-personal-details-header">
          <NavLink
            label="Change email"
            testID="account-screen-change-email-button"
            to={{ screen: SCREEN.CHANGE_EMAIL_SCREEN }}
          />
          <NavLink
            label="Change password"
            testID="account-screen-change-password-button"
            to={{ screen: SCREEN.CHANGE_PASSWORD_SCREEN }}
          />
        </Section>
      )}

      {isSignedIn && user.registrationSources === undefined && (
        <Section title="Personal details">
          <AccountLoadFailed onRetry={onRetry} />
        </Section>
      )}

      <Section title="Legal" testID="account-screen-legal-header">
        <NavLink
          label="Privacy notice"
          testID="account-screen-privacy-policy-link"
          to={{ screen: SCREEN.LEGAL_SCREEN, params: { path: 'privacy' } }}
          onPress={() => trackEvent(pageView('privacyPolicy'))}
        />
        <NavLink
          label="Terms of use"
          testID="account-screen-terms-of-use-link"
          to={{ screen: SCREEN.LEGAL_SCREEN, params: { path: 'terms' } }}
          onPress={() => trackEvent(pageView('termsOfUse'))}
        />
        <NavLink
          label="Privacy settings"
          testID="account-screen-privacy-settings-button"
          to={{ screen: SCREEN.PRIVACY_SETTINGS, params: { isOnboardingFlow: false } }}
        />
        {isSignedIn && (
          <NavLink
            label="Marketing preferences"
            testID="account-screen-marketing-preferences-settings-button"
            to={{ screen: SCREEN.MARKETING_PREFERENCES_SETTINGS }}
          />
        )}
      </Section>

      <Section title="Support" testID="account-screen-support-header">
        <NavLink
          label="Contact us"
          testID="account-screen-contact-us-button"
          to={{ screen: SCREEN.WEB_VIEW, params: HELP_CENTRE }}
          onPress={() => trackEvent({ eventName: 'Click Contact us', taxonomy: LANDING_TAXONOMY })}
        />
        <NavLink label="Help us to improve" to={{ screen: SCREEN.FEEDBACK }} />
        {isSignedIn && (
          <NavLink
            label="Delete account"
            testID="account-delete-button"
            to={{ screen: SCREEN.ACCOUNT_DELETION }}
          />
        )}
      </Section>
    </>
  );
}

function Section({ title, testID, children }: { title: string; testID?: string; children: ReactNode }) {
  return (
    <View>
      <Text testID={testID} role="heading" fontGroup="whisk" fontFamily="bodySemiBold">
        {title}
      </Text>
      {children}
    </View>
  );
}

function NotificationWarningBadge() {
  const areBlocked = useAreNotificationsBlocked();
  const { colors } = useTheme();

  if (!areBlocked) return null;
  return (
    <View
      testID="notification-preferences-warning-badge"
      role="img"
      aria-label="Notifications disabled"
      style={styles.badge}
    >
      <WarningIcon width={sizes.iconSizeSmall} height={sizes.iconSizeSmall} color={colors.badgeLevel2Text} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  badge: {
    width: sizes.M300,
    height: sizes.M300,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii[400],
    backgroundColor: colors.graphicSelling,
  },
}));
