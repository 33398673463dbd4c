import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';

import type {
  DynamicAgentPhoneInput,
  EmailLeadInput,
  ReportListingInput,
  ValuationLeadInput,
} from '@/graphql';

import { recordEvent } from '../../server';
import { agentsOf, findAgent, type Agent } from '../../world/agents';
import { findListing, LISTING_IDS, LISTINGS } from '../../world/listings';
import { roundTo } from '../../world/money';
import { findHome, fullAddressOf } from '../../world/sold-homes';
import type { Input, Resolvers } from '../context';
import { logoUrl } from '../listings';

/** Enquiries and reports about this listing are refused, and no number is free for calls about it. */
const REFUSING_LISTING_ID = LISTING_IDS.withoutPhotos;
/** Its tracking number comes a second after the app has given up on it. */
const SLOW_LISTING_ID = LISTING_IDS.approximateSize;
const SLOW_NUMBER_MS = 4000;
const PRESELECTED_BRANCHES = 2;
/** The app leaves such a branch out. */
const NAMELESS_BRANCH = {
  branchId: 1,
  branchDisplayName: ' ',
  isVirtualAgent: false,
  hasAppraisalBooster: false,
  selected: false,
};

const accepts = (listingId: number) =>
  listingId !== REFUSING_LISTING_ID && findListing(listingId) !== undefined;

function presentValuationBranch(agent: Agent, index: number, origin: string) {
  const forSale = LISTINGS.filter((listing) => listing.agent === agent && listing.section === 'for-sale');
  const total = forSale.reduce((sum, { price }) => sum + price, 0);
  return {
    branchId: agent.branchId,
    branchDisplayName: agent.name,
    logo: logoUrl(origin, agent.logo),
    address: agent.address,
    outcode: agent.postcode.split(' ')[0],
    numberOfSaleListings: forSale.length,
    averageSalePrice: forSale.length > 0 ? roundTo(total / forSale.length, 1000) : null,
    isVirtualAgent: agent.phone === null,
    hasAppraisalBooster: index === 0,
    selected: index < PRESELECTED_BRANCHES,
  };
}

const refusal = (errorCode: string, message: string) => ({
  __typename: 'ValuationResultError',
  errorCode,
  message,
});

export const leadResolvers: Resolvers = {
  Query: {
    valuationBranchesByUPRN(_, { uprn }: { uprn: string }, { origin }) {
      const place = findHome(uprn)?.street.place;
      const agents = place ? agentsOf(place).filter(({ isDeveloper }) => !isDeveloper) : [];
      const branches = agents.map((agent, index) => presentValuationBranch(agent, index, origin));
      return branches.length > 0 ? [...branches.slice(0, 3), NAMELESS_BRANCH, ...branches.slice(3)] : [];
    },
  },

  Mutation: {
    createEmailLead(_, { id, lead }: { id: number; lead: EmailLeadInput }, { sandbox }) {
      if (!accepts(id)) return { success: false };

      const about = { listingId: id, agent: findListing(id)?.agent?.name };
      recordEvent(sandbox, { service: 'inbox', name: 'Enquiry received', payload: { ...about, ...lead } });
      recordEvent(sandbox, {
        service: 'mail',
        name: 'Your enquiry has been sent',
        payload: { to: lead.email, ...about },
      });
      return { success: true, uniqueLeadIdentifier: randomUUID() };
    },

    async createDynamicAgentPhone(_, { input }: Input<DynamicAgentPhoneInput>) {
      if (input.listingId === SLOW_LISTING_ID) await setTimeout(SLOW_NUMBER_MS);
      // From the range that is kept free for drama, so that nobody is ever rung.
      const phone = `0306 999 0${String(input.listingId % 1000).padStart(3, '0')}`;
      return accepts(input.listingId) && findAgent(input.branchId)?.phone
        ? { __typename: 'DynamicAgentPhoneResultSuccess', phone }
        : { __typename: 'DynamicAgentPhoneResultError', errorCode: 'no_numbers_found' };
    },

    reportListingError(_, { input }: Input<ReportListingInput>, { sandbox }) {
      if (!accepts(input.listingId))
        return {
          __typename: 'ReportListingError',
          errors: [{ message: 'This listing cannot be reported.' }],
        };

      recordEvent(sandbox, { service: 'inbox', name: 'Report received', payload: { ...input } });
      return { __typename: 'ReportListingSuccess', success: { message: 'Thank you for your report.' } };
    },

    sendStandardValuationLead(_, { lead }: { lead: ValuationLeadInput }, { sandbox }) {
      const home = findHome(String(lead.uprn));
      if (!home || lead.branchIds.length === 0 || !lead.branchIds.every(findAgent))
        return refusal('BAD_REQUEST', 'A lead needs a known property and known branches.');
      if (lead.email.endsWith('.invalid')) return refusal('INVALID_EMAIL_MX', 'This domain takes no mail.');

      const about = { address: fullAddressOf(home), agents: lead.branchIds.map((id) => findAgent(id)?.name) };
      recordEvent(sandbox, {
        service: 'inbox',
        name: 'Valuation lead received',
        payload: { ...about, ...lead },
      });
      recordEvent(sandbox, {
        service: 'mail',
        name: 'Your valuation request has been sent',
        payload: { to: lead.email, ...about },
      });
      return { __typename: 'ValuationLeadResponse', uniqueLeadIdentifier: randomUUID() };
    },
  },
};
