/*
 * Handles the changes a signed-in user makes to their homes: which ones they track, and the notes
 * they keep on each. Everything is stored in the account's two maps, trackedHomes and homeNotes,
 * both keyed by UPRN. Tracking mutations write to the first directly and answer false when there
 * is nothing to act on. The others go through changeNotes, which throws for an unknown property,
 * so their success answer is reached only after the note is stored.
 */
import type {
  SaveAgentValuationEstimateInput,
  SaveSimilarUprnsInput,
  TrackedPropertyInput,
  UserEquityInput,
  UserMortgageDataInput,
  UserSubmittedAttributesInput,
} from '@/graphql';

import type { EstimateKind, HomeNotes } from '../../world/accounts';
import { roundTo } from '../../world/money';
import { findHome } from '../../world/sold-homes';
import { apiError, requireAccount, type Context, type Input, type Resolvers } from '../context';
import { presentEquity } from '../properties';

const timestamp = () => new Date().toISOString();

/**
 * The merge is shallow: a new mortgage leaves the finances alone but replaces the whole earlier
 * mortgage. Pass complete values for each key in the change. The account is checked before the
 * property, so a caller without one learns nothing about the UPRN.
 */
function changeNotes(context: Context, uprn: string, change: HomeNotes): HomeNotes {
  const { homeNotes } = requireAccount(context);
  if (!findHome(uprn)) throw apiError('NOT_FOUND', 'There is no property with this UPRN.');
  // Spreading undefined adds nothing, so the first note on a home needs no special case.
  const notes = { ...homeNotes.get(uprn), ...change };
  homeNotes.set(uprn, notes);
  return notes;
}

export const myHomeResolvers: Resolvers = {
  Mutation: {
    saveTrackedProperty(_, { trackedProperty }: { trackedProperty: TrackedPropertyInput }, context) {
      const { uprn, relationship, consents } = trackedProperty;
      const { trackedHomes } = requireAccount(context);
      if (!findHome(uprn)) return false;
      // Read before the entry is replaced, so saving again keeps the first tracking date, and with
      // it the home's place in the list. A consent of false is stored as false; only a missing one
      // falls back to the earlier value.
      const known = trackedHomes.get(uprn);
      trackedHomes.set(uprn, {
        trackedAt: known?.trackedAt ?? new Date(),
        // Null unsets the relationship; leaving it out keeps it.
        relationship: relationship === undefined ? (known?.relationship ?? null) : relationship,
        emailAlerts: consents?.email?.hasConsented ?? known?.emailAlerts ?? false,
        pushAlerts: consents?.push?.hasConsented ?? known?.pushAlerts ?? false,
      });
      return true;
    },

    deleteTrackedProperty(_, { uprn }: { uprn?: string | null }, context) {
      // True only if the home was being tracked.
      return requireAccount(context).trackedHomes.delete(uprn ?? '');
    },

    deleteTrackedPropertyPermissions(_, { uprn }: { uprn: string }, context) {
      const tracked = requireAccount(context).trackedHomes.get(uprn);
      // Changes the stored entry in place, so it need not be set again. The home stays tracked,
      // without alerts.
      if (tracked) Object.assign(tracked, { emailAlerts: false, pushAlerts: false });
      return tracked !== undefined;
    },

    saveEstimatePreference(
      _,
      { input }: Input<{ uprn: string; estimatePreferenceType: EstimateKind }>,
      context,
    ) {
      changeNotes(context, input.uprn, { preferredEstimate: input.estimatePreferenceType });
      return { success: true };
    },

    createOrUpdateUserEquity(_, { input }: Input<UserEquityInput>, context) {
      // Amounts left out become 0 and not their earlier values, because the whole finances note is
      // replaced. A call with just a price clears both debts.
      const finances = {
        estimatedPrice: input.estimatedPrice ?? 0,
        outstandingMortgage: input.outstandingMortgage ?? 0,
        securedLoan: input.securedLoan ?? 0,
      };
      return presentEquity(changeNotes(context, input.uprn, { finances }));
    },

    createOrUpdateUserMortgageData(_, { input }: Input<UserMortgageDataInput>, context) {
      // Leaving out the end date stores null, the same as sending null.
      const { uprn, hasMortgage, mortgageEndDate = null } = input;
      return changeNotes(context, uprn, {
        mortgage: { hasMortgage, mortgageEndDate, mortgageEndDateLastUpdated: timestamp() },
      }).mortgage;
    },

    createUserSubmittedAttributes(_, { input }: Input<UserSubmittedAttributesInput>, context) {
      const { uprn, bedrooms, bathrooms, livingRooms, propertyType } = input;
      // Having corrections on a home is also what lets buyer demand give figures when the home has
      // no recorded details.
      changeNotes(context, uprn, {
        corrections: { bedrooms, bathrooms, livingRooms, propertyType, createdAt: timestamp() },
      });
      return true;
    },

    saveSimilarUprns(_, { input }: Input<SaveSimilarUprnsInput>, context) {
      // Unknown UPRNs are dropped without an error, while one sent twice counts twice in the
      // average.
      const homes = input.similarUprns.flatMap((uprn) => findHome(uprn) ?? []);
      // Must come before the average, which would be NaN for no homes. Nothing is stored in this
      // case.
      if (homes.length === 0) return { success: false, similarUprns: [] };
      const average = homes.reduce((sum, { value }) => sum + value, 0) / homes.length;
      changeNotes(context, input.uprn, {
        personalisedEstimate: { estimate: roundTo(average, 1000), date: timestamp() },
      });
      return { success: true, similarUprns: homes.map(({ uprn }) => uprn) };
    },

    saveAgentValuationEstimate(_, { input }: Input<SaveAgentValuationEstimateInput>, context) {
      changeNotes(context, input.uprn, { agentValuation: input.agentValuationAmount });
      return { success: true };
    },
  },
};
