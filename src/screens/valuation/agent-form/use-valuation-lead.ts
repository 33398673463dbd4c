import { useState } from 'react';

import { isMarketingOptOutOffered, updateNewsletterConsent } from '@/features/account/marketing-opt-out';
import { SEND_VALUATION_LEAD, TransactionType, TypeOfEnquiry, type ValuationLeadInput } from '@/graphql';
import { timeBasedUUID } from '@/platform/system/crypto';
import { trackEvent } from '@/services/analytics';
import { useFetchUser } from '@/services/current-user';
import { client } from '@/services/network';
import { useSingleRun } from '@/utils/hooks';

import { getErrorMessage } from '../requests';
import { toAgentItem, type ValuationAgent } from './agents';
import { getPlanTaxonomy, INTENT_EVENT_LABEL } from './events';
import type { AgentValuationFormValues } from './form';

type Submission =
  | { status: 'idle' | 'sending' }
  | { status: 'sent'; agents: ValuationAgent[] }
  /** Refused by the server, or failed on the way. */
  | { status: 'refused' | 'failed'; message: string };

function toLead(values: AgentValuationFormValues, agents: ValuationAgent[]): ValuationLeadInput {
  return {
    phone: values.telephoneNumber.trim(),
    contactPreference: values.contact,
    message: values.message,
    email: values.email.trim(),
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
): Promise<Submission> {
  try {
    const lead = { ...toLead(values, agents), userId };
    const { data } = await client.mutate({ mutation: SEND_VALUATION_LEAD, variables: { lead } });
    const answer = data?.sendStandardValuationLead;
    if (answer?.__typename !== 'ValuationLeadResponse') {
      return {
        status: 'refused',
        message: `Error submitting valuation lead: ${answer?.errorCode ?? 'no data returned'}`,
      };
    }
    trackEvent({
      eventName: 'Vendor Lead Sent',
      eventLabel: INTENT_EVENT_LABEL[values.intent],
      taxonomy: {
        ...getPlanTaxonomy(values),
        transaction_id: answer.uniqueLeadIdentifier,
        items: agents.map((agent, place) => toAgentItem(agent, place, values.intent)),
      },
    });
    return { status: 'sent', agents };
  } catch (error) {
    return { status: 'failed', message: getErrorMessage(error) };
  }
}

export function useValuationLead(getValues: () => AgentValuationFormValues) {
  const user = useFetchUser().userResponse?.user;
  const offersOptOut = isMarketingOptOutOffered(user);
  const [submission, setSubmission] = useState<Submission>({ status: 'idle' });

  const submit = useSingleRun(async (agents: ValuationAgent[]) => {
    const values = getValues();
    setSubmission({ status: 'sending' });
    const outcome = await sendLead(values, agents, user?.userId ?? undefined);
    setSubmission(outcome);

    if (outcome.status === 'sent' && offersOptOut) {
      await updateNewsletterConsent({
        // The box lies under the button, and may have been ticked while the lead was on its way.
        hasOptedOut: getValues().firstPartyMarketingPreference,
        isUserLoggedIn: user?.loggedIn ?? false,
        email: values.email.trim(),
      });
    }
  });

  return { submission, offersOptOut, submit, clearSubmitState: () => setSubmission({ status: 'idle' }) };
}
