import { useState } from 'react';
import { Keyboard } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Checkbox } from '@/design-system/checkbox';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { showFirstError } from '@/design-system/shown-errors';
import { Text } from '@/design-system/text';
import { LeadNotice } from '@/features/account/consents';
import { MarketingOptOutCheckbox, useMarketingOptOut } from '@/features/account/marketing-opt-out';
import { useSave } from '@/features/common/saving';
import type { ContactAgentRouteParams } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { getContactTaxonomy } from '../contact-taxonomy';
import { noteEnquiry, useIsEnquiryOnItsWay } from '../enquiries-on-their-way';
import { getCheckedFields } from '../form-values';
import { submitLead, type LeadSubmission } from '../submit-lead';
import { CONTACT_AGENT_SCREEN_CONTACT_FORM_TEST_ID as TEST_ID } from '../test-ids';
import { useContactForm } from '../use-contact-form';
import { ContactFields } from './contact-fields';

const NOT_SENT = 'There was a problem submitting this form.';

type Props = { listing: ContactAgentRouteParams; onLeadSubmitted: () => void; testID: string };

export function ContactAgentForm({ listing, onLeadSubmitted, testID }: Props) {
  const form = useContactForm();
  const { values } = form;
  const optOut = useMarketingOptOut();
  const taxonomy = getContactTaxonomy(listing);

  const { save, isSaving, failure } = useSave(
    async (submission: LeadSubmission) => {
      await noteEnquiry(submission.listing.listingId, submitLead(submission));
      void optOut.storeChoice(submission.values.email);
    },
    {
      next: onLeadSubmitted,
      successToast: { when: 'elsewhere', heading: 'Your enquiry has been sent' },
      explain: () => NOT_SENT,
    },
  );

  const isOnItsWay = useIsEnquiryOnItsWay(listing.listingId);
  const isSentElsewhere = isOnItsWay && !isSaving;
  // Once the line has shown, its room stays, so that nothing moves under the finger when the enquiry has been sent.
  const [hasToldSo, setHasToldSo] = useState(isSentElsewhere);
  if (isSentElsewhere && !hasToldSo) setHasToldSo(true);

  function send() {
    // A field shows its error only once it has been left.
    Keyboard.dismiss();

    const errors = form.check(getCheckedFields(listing.section));
    if (errors.length > 0) {
      trackEvent({
        eventName: 'Listing Lead Send Error',
        taxonomy: { ...taxonomy, errorReason: errors.join('|') },
      });
      return showFirstError();
    }

    save({
      listing,
      values: form.completed,
      leadFormValuesStorageKey: form.storageKey,
      account: form.account,
    });
  }

  return (
    <Column testID={testID} gap="S400" paddingVertical="S400">
      {hasToldSo && (
        <Text aria-hidden={!isSentElsewhere} style={!isSentElsewhere && styles.hidden}>
          Your enquiry is still being sent.
        </Text>
      )}
      <ReplayMask>
        <ContactFields form={form} isRental={listing.section === 'to-rent'} taxonomy={taxonomy} />
      </ReplayMask>
      {!optOut.isExpected && <LeadNotice testIDs={TEST_ID} />}
      <Checkbox
        testID={TEST_ID.rememberMeCheckbox}
        label="Save my details on this device for next time."
        labelFontGroup="fork"
        accessibilityLabel="Save contact details on this device"
        value={values.rememberMe}
        onValueChange={(value) => form.change('rememberMe', value)}
      />
      <ErrorLine
        testID={TEST_ID.errorMessage}
        fontGroup="ladle"
        align="center"
        message={failure}
        typed={form.completed}
      />
      <Button
        testID={TEST_ID.submitButton}
        startIcon="mail"
        accessibilityLabel="Send enquiry"
        accessibilityHint="Sends the enquiry to the agent and navigates to the confirmation screen"
        loading={isSaving || isOnItsWay}
        disabled={isSaving || isOnItsWay}
        onPress={send}
      >
        Send enquiry
      </Button>
      {optOut.isExpected && (
        <>
          {optOut.isOffered && (
            <MarketingOptOutCheckbox testID={TEST_ID.softOptInCheckbox} {...optOut.checkbox} />
          )}
          <LeadNotice testIDs={TEST_ID} />
        </>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
