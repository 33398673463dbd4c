import { skipToken } from '@apollo/client/react';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
// The gesture system's own, or the sheet would take every drag for itself.
import { ScrollView } from 'react-native-gesture-handler';
import { StyleSheet } from 'react-native-unistyles';

import { ERROR_MESSAGE } from '@/config';
import { Banner } from '@/design-system/banner';
import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Link } from '@/design-system/link';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';
import { useTheme } from '@/design-system/theme';
import { EmailFrequencySelector, NotificationToggles } from '@/features/account/alerts';
import { getSearchQueryAsString, transformToStoredSavedSearches } from '@/features/search/labels';
import type { SaveSearchPayload } from '@/features/search/saved';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { navigate, SCREEN } from '@/navigation';
import { useQuery } from '@/services/network';

import { useSaveSearchForm } from './use-save-search-form';

const testIds = {
  pushNotificationToggle: 'push-notification-toggle',
  emailNotificationToggle: 'email-notification-toggle',
  saveButton: 'save-search-button',
} as const;

export function SaveSearchActionSheetContent({ editSearch: opened, ...payload }: SaveSearchPayload) {
  // Another device may have changed the search that is edited, or have deleted it.
  const { data } = useQuery(GET_SAVED_SEARCHES, opened ? {} : skipToken);
  const listed = useMemo(() => data?.user.loggedIn && transformToStoredSavedSearches(data), [data]);
  const editSearch = listed ? listed.find(({ id }) => id === opened?.id) : opened;

  if (opened && !editSearch)
    return <Text style={styles.note}>This saved search is no longer on your list.</Text>;
  return <SaveSearchForm {...payload} editSearch={editSearch} />;
}

function SaveSearchForm(payload: SaveSearchPayload) {
  const { filters, editSearch } = payload;
  const { sizes } = useTheme();
  const { choices, choose, isSaving, hasFailed, handlePressSave } = useSaveSearchForm(payload);
  // What switching e-mails on again goes back to.
  const [lastFrequency, setLastFrequency] = useState(0);
  const { push, email } = choices;

  function toggleEmail() {
    if (email !== null) setLastFrequency(email);
    choose({ email: email === null ? lastFrequency : null });
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Column padding="S400" gap="S500">
          <Row gap="S400" align="flex-start">
            <Icon name="mapPictogram" size={sizes.L400} />
            <View style={styles.name}>
              <TextInput
                label="Search name"
                accessibilityHint="the name of your search"
                returnKeyType="done"
                value={choices.name}
                onChangeText={(name) => choose({ name: name.trimStart() })}
              />
              <Text fontGroup="fork" style={styles.summary}>
                {getSearchQueryAsString(filters)}
              </Text>
            </View>
          </Row>
          <Text align="center">{'Get notified when new properties \nmatching this search are listed.'}</Text>
          <View>
            <NotificationToggles
              notifications={[
                {
                  type: 'push',
                  label: 'Push notifications',
                  testID: testIds.pushNotificationToggle,
                  value: push !== null,
                  onToggle: () => choose({ push: push === null ? 0 : null }),
                },
                {
                  type: 'email',
                  label: 'Email notifications',
                  testID: testIds.emailNotificationToggle,
                  value: email !== null,
                  onToggle: toggleEmail,
                },
              ]}
            />
          </View>
          {email !== null && (
            <Column gap="S100">
              <Text fontFamily="bodySemiBold">Email frequency</Text>
              <EmailFrequencySelector value={email} onChange={(frequency) => choose({ email: frequency })} />
            </Column>
          )}
          <SmallPrint />
        </Column>
      </ScrollView>
      <View style={styles.footer}>
        {Boolean(filters.semanticKeywords?.length) && (
          <Banner
            icon="alertInformation"
            variant="neutral"
            text="Please note that your ideal features won’t be included within this saved search."
          />
        )}
        <ErrorLine
          align="center"
          message={hasFailed ? ERROR_MESSAGE.SOMETHING_WENT_WRONG : undefined}
          typed={choices}
        />
        <Button
          testID={testIds.saveButton}
          accessibilityHint={editSearch ? 'Updates the search filters' : 'Saves the new search'}
          loading={isSaving}
          onPress={handlePressSave}
        >
          {editSearch ? 'Save my preferences' : 'Save my search'}
        </Button>
      </View>
    </>
  );
}

function SmallPrint() {
  const { hideSheet } = useSheetManager();

  function openPrivacyNotice() {
    // The sheet lies over every screen.
    hideSheet();
    navigate(SCREEN.LEGAL_SCREEN, { path: 'privacy' });
  }

  return (
    <Text fontGroup="knife">
      {
        "We'll send alerts based on your preferences. If you select instant alerts, you'll also receive a weekly summary email. You can manage your alert settings or unsubscribe anytime in your account. For details on how we process your personal data, please see our "
      }
      <Link
        underline
        fontGroup="knife"
        accessibilityLabel="Privacy notice"
        accessibilityHint="Navigates to Privacy notice screen"
        onPress={openPrivacyNotice}
      >
        Privacy Notice.
      </Link>
    </Text>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  note: { margin: space.S500 },
  name: { flex: 1, gap: space.S200 },
  summary: { color: colors.inputTextPlaceholder },
  footer: {
    gap: space.S300,
    paddingTop: space.S400,
    paddingHorizontal: space.S400,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.graphicDividerSubtle,
  },
}));
