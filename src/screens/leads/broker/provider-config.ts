import { NUSK_ORIGIN, ZAVOV_ORIGIN } from '@/config';
import type { BrokerRouteParams } from '@/navigation';

export type Provider = NonNullable<BrokerRouteParams['provider']>;

const NUSK_LINK = `${NUSK_ORIGIN}/get-started?utm_source=partner&utm_medium=quarvo`;
const ZAVOV_SOURCE = 'utm_source=quarvo&utm_medium=seriousbuyer';

/** For a buyer without a mortgage in principle. */
export const NO_MIP_PROVIDER_CONFIG = {
  nusk: {
    title: 'Mortgage in Principle: First steps to getting a home',
    offer: {
      heading: 'Mortgage in Principle (MIP)',
      text: 'Understand how much you could afford, likelihood of mortgage approval and could get you viewings faster.',
    },
    outcome: {
      heading: 'You could get viewings faster',
      text: "Having a mortgage in principle isn't compulsory, but some estate agents may ask for one…",
    },
    buttonText: 'Free Mortgage in Principle',
    href: `${NUSK_LINK}&utm_campaign=quarvo_seriousbuyer_no_mip_app`,
  },
  zavov: {
    title: 'Mortgage Agreement in Principle: First steps to getting a home',
    offer: {
      heading: 'Mortgage Agreement in Principle (AIP)',
      text: 'Getting a Mortgage Agreement in Principle (AIP) helps you understand your affordability, likelihood of mortgage approval, and makes your position more attractive to sellers.',
    },
    outcome: {
      heading: 'Make your position more attractive to buyers',
      text: "Having a mortgage Agreement in Principle isn't compulsory, but some estate agents may ask for one…",
    },
    buttonText: 'Get personalised advice',
    href: `${ZAVOV_ORIGIN}?${ZAVOV_SOURCE}&utm_campaign=nomip_app`,
  },
} satisfies Record<Provider, object>;

export type Benefit = { bold?: string; text: string };

/** For a buyer who has one. */
export const YES_MIP_PROVIDER_CONFIG = {
  nusk: {
    title: 'Nusk may be able to find you a better mortgage deal',
    subtitle: "They're an award-winning mortgage broker and part of the Quarvo family",
    benefits: [
      { text: 'Access to 70+ lenders and 10,000+ deals' },
      { bold: 'Free', text: ', impartial advice (no strings attached)' },
      { text: 'Quick and online' },
    ],
    buttonText: 'Continue to Nusk Mortgages',
    url: `${NUSK_LINK}&utm_campaign=quarvo_seriousbuyer_mip_app`,
  },
  zavov: {
    title: 'Zavov may be able to\u00a0help\u00a0find you a better mortgage deal',
    subtitle: 'Your mortgage, minus the mystery',
    benefits: [
      { text: '1,100 brokers across the UK' },
      { text: 'Instant insights online (jargon-free)' },
      { text: 'No strings attached' },
    ],
    buttonText: 'Book a call back',
    url: `${ZAVOV_ORIGIN}/book-an-appointment?${ZAVOV_SOURCE}&utm_campaign=hasmip_app`,
  },
} satisfies Record<Provider, object>;

/** Nusk learns the listing, Zavov the agent's group. Every link above has a query already. */
export function buildOutboundLink(link: string, { provider, listingId, groupId }: BrokerRouteParams): string {
  if (provider !== 'zavov') return `${link}&utm_content=quarvo_${encodeURIComponent(listingId)}`;
  return groupId == null ? link : `${link}&brandId=${groupId}`;
}
