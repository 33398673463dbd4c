import { EstimatePreferenceType, type HomeEstimatesFragment } from '@/graphql';

const { Agent, Personalised, Quarvo } = EstimatePreferenceType;

export type EstimateOption = {
  value: EstimatePreferenceType;
  label: string;
  description: string;
  /** In pounds, if it is known. */
  amount: number | undefined;
};

type Estimates = HomeEstimatesFragment | null | undefined;

function getAmounts(estimates: Estimates) {
  const agent = estimates?.latestAgentValuationEstimate?.agentValuationAmount ?? 0;
  const personalised = estimates?.latestPersonalisedEstimate?.estimate ?? 0;
  // A personalised estimate that only repeats the agent's figure is not offered beside it.
  return { agent, personalised: personalised === agent ? 0 : personalised };
}

/** `quarvoEstimate` is `undefined` if it could not be loaded. */
export function getOptions(
  estimates: Estimates,
  quarvoEstimate: number | null | undefined,
): EstimateOption[] {
  const { agent, personalised } = getAmounts(estimates);
  return [
    {
      value: Personalised,
      label: 'Personalised',
      description:
        'This personalised estimate is based on your property details & similar properties selected by you.',
      amount: personalised,
    },
    {
      value: Quarvo,
      label: 'Quarvo Insights',
      description:
        quarvoEstimate || quarvoEstimate === undefined
          ? 'This industry-standard benchmark estimate for your property is generated from market data and is used by top banks and lenders in the UK.'
          : 'Quarvo estimate unavailable',
      amount: quarvoEstimate || undefined,
    },
    {
      value: Agent,
      label: 'Agent Valuation',
      description: 'Based on the agent valuation you provided',
      amount: agent,
    },
  ].filter(({ value, amount }) => value === Quarvo || amount);
}

/** The type to start with: `wanted`, unless that is a personalised estimate which is not on offer. */
export function getStartingType(
  wanted: EstimatePreferenceType,
  estimates: Estimates,
): EstimatePreferenceType {
  const { agent, personalised } = getAmounts(estimates);
  if (wanted !== Personalised || personalised > 0) return wanted;
  return agent ? Agent : Quarvo;
}

/** A price band can be the stored preference, but is not offered here. It shows as the Quarvo estimate. */
export const toOfferedType = (type: EstimatePreferenceType) =>
  type === Agent || type === Personalised ? type : Quarvo;
