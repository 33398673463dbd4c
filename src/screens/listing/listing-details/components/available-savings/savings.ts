import type { ListingDetails } from '../../listing-details';

const PERMITTED_BUYER_INCENTIVES = ['own_new_rate_reducer', 'deposit_unlock', 'shared_ownership'] as const;

type Incentive = (typeof PERMITTED_BUYER_INCENTIVES)[number];

/** One sentence, cut where its emphasis ends. */
type LongDescription = { title: string; description: string };

export type AvailableSavingsEntry = {
  key: Incentive;
  title: string;
  subtitle: string;
  description: string;
  /** Only an offer that stands alone has room for it. */
  longDescription?: LongDescription;
};

export type AvailableSavingsDataInput = { availableSavings: AvailableSavingsEntry[] };

const AVAILABLE_SAVINGS: Record<Incentive, { title: string; subtitle: string; sentence: LongDescription }> = {
  own_new_rate_reducer: {
    title: 'Own New - Rate Reducer',
    subtitle: 'Lock in a low mortgage rate',
    sentence: {
      title: 'Get a low mortgage rate',
      description:
        'on this home using Own New - Rate Reducer, a scheme that gives you access to rates below 2.88%. This is for first-time buyers and existing homeowners.',
    },
  },
  deposit_unlock: {
    title: 'Deposit Unlock',
    subtitle: 'Buy with a 5% deposit',
    sentence: {
      title: 'Buy this home with a 5% deposit',
      description:
        'using Deposit Unlock, a scheme that lowers your upfront costs. This is for first-time buyers and existing homeowners.',
    },
  },
  shared_ownership: {
    title: 'Shared Ownership',
    subtitle: 'Part buy and part rent',
    sentence: {
      title: 'Buy part of this home',
      description: `using the Shared Ownership scheme. You'll then pay an "affordable rent" on the share you don't own.`,
    },
  },
};

const filterPermittedBuyerIncentives = (incentives?: readonly (string | null)[] | null) =>
  PERMITTED_BUYER_INCENTIVES.filter((key) => incentives?.includes(key));

function getAvailableSavingsDataInput({
  derived,
}: Pick<ListingDetails, 'derived'>): AvailableSavingsDataInput | null {
  const keys = filterPermittedBuyerIncentives(derived?.buyerIncentives);
  if (keys.length === 0) return null;

  return {
    availableSavings: keys.map((key) => {
      const { sentence, ...texts } = AVAILABLE_SAVINGS[key];
      const description = `${sentence.title} ${sentence.description}`;
      return { key, ...texts, description, longDescription: keys.length === 1 ? sentence : undefined };
    }),
  };
}

/** Only developers offer these schemes. */
export const getOfferedSavings = (listing: Pick<ListingDetails, 'branchV2' | 'derived'>) =>
  listing.branchV2?.isDeveloper ? getAvailableSavingsDataInput(listing) : null;
