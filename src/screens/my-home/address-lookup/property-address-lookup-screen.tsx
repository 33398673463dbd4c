import { useRef } from 'react';

import { Button } from '@/design-system/button';
import { BackButton, useHeader } from '@/design-system/header';
import { Column } from '@/design-system/layout';
import { NavLink } from '@/design-system/nav-link';
import { ReplayMask } from '@/design-system/replay-mask';
import { Container, Screen } from '@/design-system/screen';
import { TextInput, type TextInputRef } from '@/design-system/text-input';
import type { Address } from '@/features/property/postcode-lookup';
import { PropertyConsentType } from '@/features/property/tracking';
import { BASE_TAXONOMY } from '@/features/property/vocabulary';
import { TrackedPropertyRelationship } from '@/graphql';
import { SCREEN, type ScreenProps } from '@/navigation';
import { trackEvent, useAnalytics } from '@/services/analytics';
import { getAddressLine } from '@/services/property';

import { useAddressLookup } from './use-address-lookup';

const PROPERTY_ADDRESS_LOOKUP_SCREEN_TEST_ID = {
  screen: 'home-values-lookup-screen',
  postcodeField: 'postcode-text-input',
  postcodeInput: 'property-address-lookup-screen-postcode-native-text-input',
  lookUpButton: 'property-address-lookup-screen-lookup-address-button',
  addressList: 'address-list',
  addressRow: 'property-address-lookup-screen-search-result-item',
  closeButton: 'home-values-lookup-screen-back-button',
} as const;

const TEST_ID = PROPERTY_ADDRESS_LOOKUP_SCREEN_TEST_ID;

export function PropertyAddressLookupScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof SCREEN.PROPERTY_ADDRESS_LOOKUP>) {
  const taxonomy = { screen: 'myHomePostcodeSelection', section: 'my_home', activity: params.activity };
  const field = useRef<TextInputRef>(null);
  const { text, changeText, lookUp, isLoading, addresses, error } = useAddressLookup(() =>
    trackEvent({ eventName: 'Form Step', taxonomy: { ...taxonomy, formStep: 'postcodeSelected' } }),
  );

  useHeader({
    hideBackButton: true,
    RightActionComponent: <BackButton testID={TEST_ID.closeButton} icon="close" accessibilityLabel="Close" />,
  });
  useAnalytics({ eventName: 'Viewed Page', taxonomy });

  function submit() {
    // The field shows its error only once it is left.
    field.current?.blur();
    void lookUp();
  }

  function choose(address: Address, index: number) {
    const { uprn } = address;
    trackEvent({
      eventName: 'Search Result Click',
      uprn,
      taxonomy: { ...taxonomy, position: 'body', index },
      ecommerce: { uprn, index },
    });
    navigation.navigate(SCREEN.PROPERTY_CONSENT_PREFERENCES, {
      type: PropertyConsentType.TRACK_PROPERTY,
      property: { uprn, address },
      relationship: TrackedPropertyRelationship.Homeowner,
      analytics: { position: 'body', ...BASE_TAXONOMY },
      isMyHome: true,
    });
  }

  return (
    <Screen
      preset="scroll"
      testID={TEST_ID.screen}
      accessibilityLabel="Property address search screen"
      safeAreaEdges={['bottom']}
    >
      <Container stretch={false}>
        <Column padding="S400" gap="S400">
          <TextInput
            ref={field}
            testID={TEST_ID.postcodeField}
            inputProps={{ testID: TEST_ID.postcodeInput }}
            label="Postcode"
            autoFocus
            autoCapitalize="characters"
            autoComplete="postal-code"
            returnKeyType="search"
            value={text}
            error={error !== undefined}
            helperText={error}
            onChangeText={changeText}
            onSubmitEditing={submit}
          />
          {addresses ? (
            <Column testID={TEST_ID.addressList}>
              {addresses.map((address, index) => (
                <ReplayMask key={address.uprn}>
                  <NavLink
                    testID={`${TEST_ID.addressRow}-${index}`}
                    label={getAddressLine(address) ?? ''}
                    onPress={() => choose(address, index)}
                  />
                </ReplayMask>
              ))}
            </Column>
          ) : (
            <Button
              testID={TEST_ID.lookUpButton}
              accessibilityLabel="Look up postcode"
              accessibilityHint="Allows to search for a postcode"
              disabled={text === ''}
              loading={isLoading}
              onPress={submit}
            >
              Look up postcode
            </Button>
          )}
        </Column>
      </Container>
    </Screen>
  );
}
