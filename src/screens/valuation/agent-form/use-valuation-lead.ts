import { useEffect, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { QUERY_TIMEOUT } from '@/config';
import { useMarketingOptOut } from '@/features/account/marketing-opt-out';
import { useSave } from '@/features/common/saving';
import { SEND_VALUATION_LEAD, TransactionType, TypeOfEnquiry, type ValuationLeadInput } from '@/graphql';
import { timeBasedUUID } from '@/platform/system/crypto';
import { trackEvent } from '@/services/analytics';
import { getSignedInUserId } from '@/services/current-user';
import { getRefusal, send } from '@/services/network';
import { tidyPhoneNumber } from '@/utils/tidy';

import { toAgentItem, type ValuationAgent } from './agents';
import { getPlanTaxonomy, INTENT_EVENT_LABEL } from './events';
import { INVALID_EMAIL, OOPS, type AgentValuationFormValues } from './form';

function toLead(values: AgentValuationFormValues, agents: ValuationAgent[]): ValuationLeadInput {
  return {
    phone: tidyPhoneNumber(values.telephoneNumber),
    contactPreference: values.contact,
    message: values.message,
    email: values.email,
    name: values.fullName.trim(),
    uprn: Number(values.uprn),
    branchIds: agents.map(({ branchId }) => branchId),
    transactionType: values.intent === TypeOfEnquiry.Let ? TransactionType.Rent : TransactionType.Sale,
    typeOfEnquiry: values.intent,
    urgency: values.urgency || undefined,
    url: '/valuation',
    v2Seed: timeBasedUUID(),
  };
}

async function sendLead(
  values: AgentValuationFormValues,
  agents: ValuationAgent[],
  userId: number | undefined,
): Promise<void> {
  const lead = { ...toLead(values, agents), userId };
  const { uniqueLeadIdentifier } = await send(
    SEND_VALUATION_LEAD,
    { lead },
    { context: { timeout: QUERY_TIMEOUT.ENQUIRY } },
  );
  trackEvent({
    eventName: 'Vendor Lead Sent',
    eventLabel: INTENT_EVENT_LABEL[values.intent],
    taxonomy: {
      ...getPlanTaxonomy(values),
      transaction_id: uniqueLeadIdentifier,
      items: agents.map((agent, place) => toAgentItem(agent, place, values.intent)),
    },
  });
}

const explain = (error: unknown) =>
  getRefusal(error, SEND_VALUATION_LEAD)?.errorCode === 'INVALID_EMAIL_MX' ? INVALID_EMAIL : OOPS;

type Form = UseFormReturn<AgentValuationFormValues>;

export function useValuationLead({ getValues, setError }: Form, isLastStep: boolean) {
  const optOut = useMarketingOptOut({ isStepOpen: isLastStep });
  const [recipients, setRecipients] = useState<ValuationAgent[]>();

  const { save, isSaving, failure, reset } = useSave(
    async (agents: ValuationAgent[]) => {
      const values = getValues();
      await sendLead(values, agents, getSignedInUserId());
      setRecipients(agents);
      void optOut.storeChoice(values.email);
    },
    { successToast: { when: 'elsewhere', heading: 'Your valuation request has been sent' }, explain },
  );

  // Only the server knows whether a domain takes mail, so the field shows its verdict like one of its own.
  const isEmailRefused = failure === INVALID_EMAIL;
  useEffect(() => {
    if (isEmailRefused) setError('email', { message: INVALID_EMAIL });
  }, [isEmailRefused, setError]);

  return {
    submit: save,
    isSending: isSaving,
    recipients,
    isEmailRefused,
    failure,
    clearFailure: reset,
    optOut,
  };
}
