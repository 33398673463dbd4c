import { TypeOfEnquiry, type ValuationAgentsForPropertyQuery } from '@/graphql';
import { compact } from '@/utils/list';

type Branch = NonNullable<ValuationAgentsForPropertyQuery['valuationBranchesByUPRN']>[number];

export type ValuationAgent = NonNullable<ReturnType<typeof getValidAgent>>;

const tidy = (text: string | null) => text?.trim() || undefined;

/** Nothing for a branch without a name. `position` is its place in the server's answer. */
function getValidAgent(branch: Branch, position: number) {
  const name = tidy(branch.branchDisplayName);
  if (!name) return undefined;

  const address = tidy(branch.address);
  const outcode = tidy(branch.outcode);
  return {
    branchId: branch.branchId,
    position,
    name,
    outcode,
    logo: tidy(branch.logo),
    propertiesListed: branch.numberOfSaleListings,
    averageAskingPrice: branch.averageSalePrice,
    fullAddress: address && outcode && `${address}, ${outcode}`,
    isVirtualAgent: branch.isVirtualAgent,
    hasAppraisalBooster: branch.hasAppraisalBooster,
    selected: branch.selected,
  };
}

export const mapAgents = (branches: readonly Branch[]) => compact(branches.map(getValidAgent));

/** What a lead is worth to us, in pounds. */
function getPrice(intent: TypeOfEnquiry) {
  if (intent === TypeOfEnquiry.Sell) return 3.25;
  return intent === TypeOfEnquiry.Let ? 1.44 : 0.83;
}

/** The e-commerce item of analytics. */
export function toAgentItem(agent: ValuationAgent, position: number, intent: TypeOfEnquiry) {
  return {
    item_brand: [agent.name, agent.outcode, agent.branchId].join('|'),
    item_id: String(agent.branchId),
    item_name: 'AAA_Results',
    item_category: 'Vendor',
    quantity: 1,
    price: getPrice(intent),
    index: String(position + 1),
    item_variant: agent.hasAppraisalBooster ? 'Featured' : 'Standard',
  };
}
