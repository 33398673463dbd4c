import { useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Picker } from '@/design-system/picker';
import { Text } from '@/design-system/text';
import { TextInput, type TextInputRef } from '@/design-system/text-input';
import { trackEvent, type Taxonomy } from '@/services/analytics';

import { YOUR_SITUATION_OPTIONS } from '../form-values';
import { CONTACT_AGENT_SCREEN_CONTACT_FORM_TEST_ID as TEST_ID } from '../test-ids';
import type { ContactForm } from '../use-contact-form';

const FORM_MESSAGE_CHARACTER_LIMIT = 200;

const ANALYTICS_FORM_FIELD_INTERACTION_EVENT = {
  name: 'click_full_name',
  email: 'click_email_address',
  phone: 'click_phone_number',
  postcode: 'postcode',
  message: 'click_message',
};

type TextField = keyof typeof ANALYTICS_FORM_FIELD_INTERACTION_EVENT;

type Props = { form: ContactForm; isRental: boolean; taxonomy: Taxonomy };

export function ContactFields({ form: { values, errors, change, check }, isRental, taxonomy }: Props) {
  const email = useRef<TextInputRef>(null);
  const phone = useRef<TextInputRef>(null);
  const postcode = useRef<TextInputRef>(null);
  const message = useRef<TextInputRef>(null);

  function leave(field: TextField) {
    if (field !== 'message') check([field]);
    trackEvent({
      eventName: 'Lead Form Interaction',
      taxonomy: { ...taxonomy, formInteraction: ANALYTICS_FORM_FIELD_INTERACTION_EVENT[field] },
    });
  }

  const bind = (field: TextField, testID: string, nativeTestID: string) => ({
    testID,
    inputProps: { testID: nativeTestID },
    value: values[field],
    error: errors[field] !== undefined,
    helperText: errors[field],
    onChangeText: (text: string) => change(field, text),
    onBlur: () => leave(field),
  });

  return (
    <Column gap="S300">
      <TextInput
        {...bind('name', TEST_ID.nameInput, TEST_ID.nativeFullNameInput)}
        next={email}
        label="Full name"
        autoComplete="name"
        autoCapitalize="words"
      />
      <TextInput
        {...bind('email', TEST_ID.emailInput, TEST_ID.nativeEmailInput)}
        ref={email}
        next={phone}
        isEmail
        label="Email address"
      />
      <TextInput
        {...bind('phone', TEST_ID.phoneNumberInput, TEST_ID.nativePhoneInput)}
        ref={phone}
        next={isRental ? message : postcode}
        label="Phone number"
        keyboardType="phone-pad"
        autoComplete="tel"
      />
      {!isRental && (
        <>
          <TextInput
            {...bind('postcode', TEST_ID.postcodeInput, TEST_ID.nativePostcodeInput)}
            ref={postcode}
            label="Current postcode"
            autoComplete="postal-code"
            autoCapitalize="characters"
          />
          <View style={styles.situation}>
            <Text fontFamily="bodySemiBold">Your situation</Text>
            <Picker
              testID={TEST_ID.yourSituationInput}
              accessibilityLabel="Your situation"
              pickerData={YOUR_SITUATION_OPTIONS}
              value={values.senderPropertyStatus.value}
              error={errors.senderPropertyStatus !== undefined}
              helperText={errors.senderPropertyStatus}
              onValueSelected={(option) => change('senderPropertyStatus', option)}
            />
          </View>
        </>
      )}
      <View>
        <Row justify="space-between">
          <Text fontFamily="bodySemiBold">Message</Text>
          <Text style={styles.optional}>Optional</Text>
        </Row>
        <TextInput
          {...bind('message', TEST_ID.messageInput, TEST_ID.nativeMessageInput)}
          ref={message}
          multiline
          accessibilityLabel="Message"
          placeholder="Your message"
          maxLength={FORM_MESSAGE_CHARACTER_LIMIT}
        />
        <Text testID={TEST_ID.charactersRemainingText} fontGroup="fork">
          Characters remaining:{' '}
          <Text testID={TEST_ID.characterLimit} fontGroup="fork" fontFamily="bodySemiBold">
            {FORM_MESSAGE_CHARACTER_LIMIT - values.message.length}
          </Text>
        </Text>
      </View>
    </Column>
  );
}

const styles = StyleSheet.create((theme) => ({
  // A text input has this margin of its own.
  situation: { marginBottom: theme.space.S100 },
  optional: { color: theme.colors.inputTextPlaceholder },
}));
