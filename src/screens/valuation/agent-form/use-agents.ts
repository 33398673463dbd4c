import { useMemo, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';

import { GET_AGENT_BRANCHES_FOR_VALUATIONS, TransactionType, TypeOfEnquiry } from '@/graphql';
import { randomUUID } from '@/platform/system/crypto';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';

import { mapAgents, toAgentItem, type ValuationAgent } from './agents';
import { getPlanTaxonomy, INTENT_EVENT_LABEL, type Plan } from './events';
import type { AgentValuationFormValues } from './form';

const FIRST_CARDS = 6;

function toImpression(agents: ValuationAgent[], plan: Plan) {
  const items = agents.map((agent) => toAgentItem(agent, agent.position, plan.intent));
  return {
    eventName: 'Vendor Result Impression',
    eventCategory: 'Ecommerce - Valuation',
    eventAction: 'Impression',
    eventLabel: INTENT_EVENT_LABEL[plan.intent],
    taxonomy: { ...getPlanTaxonomy(plan), items },
  } as const;
}

/** The branches that can value the home, and those that the owner wants to hear from, in the order chosen. */
export function useAgents() {
  const { control, getValues } = useFormContext<AgentValuationFormValues>();
  const { uprn, outcode, intent } = getValues();
  const [v2Seed] = useState(randomUUID);
  const transactionType = intent === TypeOfEnquiry.Sell ? TransactionType.Sale : TransactionType.Rent;
  const { data, loading, error, refetch } = useQuery(GET_AGENT_BRANCHES_FOR_VALUATIONS, {
    variables: { uprn, transactionType, v2Seed },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  const branches = data?.valuationBranchesByUPRN;
  const agents = useMemo(() => mapAgents(compact(branches)), [branches]);

  const plan = { uprn, outcode, intent };
  useShownEvent(agents.length > 0 ? toImpression(agents.slice(0, FIRST_CARDS), plan) : undefined, agents);

  // Kept by the form, since this step is mounted anew, and asks the server again, when the owner comes back to it.
  const { field } = useController({ control, name: 'agents' });
  const isChoiceForPlan = field.value?.uprn === uprn && field.value.intent === intent;
  const storedChoice = isChoiceForPlan ? field.value : undefined;
  const chosen = storedChoice
    ? compact(storedChoice.branchIds.map((id) => agents.find(({ branchId }) => branchId === id)))
    : agents.filter(({ selected }) => selected);

  const storeChoice = (choice: ValuationAgent[]) =>
    field.onChange({ uprn, intent, branchIds: choice.map(({ branchId }) => branchId) });

  const toggle = (agent: ValuationAgent) =>
    storeChoice(chosen.includes(agent) ? chosen.filter((other) => other !== agent) : [...chosen, agent]);

  const [showsAll, setShowsAll] = useState(false);

  function toggleShowsAll() {
    if (!showsAll) trackEvent(toImpression(agents.slice(FIRST_CARDS), plan));
    setShowsAll(!showsAll);
  }

  // A chosen agent's card is never folded away: users see to whom their details go.
  const staysInSight = (agent: ValuationAgent, place: number) =>
    place < FIRST_CARDS || agent.selected || chosen.includes(agent);

  return {
    shown: showsAll ? agents : agents.filter(staysInSight),
    canFold: showsAll || !agents.every(staysInSight),
    showsAll,
    toggleShowsAll,
    chosen,
    storeChoice,
    toggle,
    loading,
    error: agents.length > 0 ? undefined : error,
    refetch,
  };
}
