/*
 * Supplies the guide's entries on contacting an agent, as data only. Screens that need records go
 * through sample(), while the last three open a listing directly, chosen for how contacting its
 * agent turns out. No entry names an account, so these screens are all entered signed out.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import { LISTING_IDS } from '../../world/listings';
import { sample, type Chapter } from './chapter';

/**
 * For example, listing(7) gives /listing-details?listingId=7.
 */
const listing = (id: number) => `/listing-details?listingId=${id}`;

/**
 * Only the serious-buyer entry switches an experiment on. The listing that refuses enquiries is
 * keyed withoutPhotos, and the hints on listings use the same one for refused reports, so a change
 * to its record touches both.
 */
export const leadsChapter: Chapter = {
  title: 'Contacting an agent',
  screens: [
    { name: 'Email agent', address: sample('contact-agent') },
    { name: 'Message sent', address: sample('lead-confirmation') },
    { name: 'Follow-up questions', address: sample('follow-up') },
    {
      name: 'Serious-buyer questions',
      address: sample('serious-buyer'),
      flags: [AmplitudeFlag.NUSK_SERIOUS_BUYER_NON_DIRORIDI],
    },
    { name: 'Similar properties', address: sample('similar-listings') },
    { name: 'Nusk, no mortgage in principle', address: sample('nusk-no-mip') },
    { name: 'Nusk, with one', address: sample('nusk-yes-mip') },
    { name: 'Zavov, no mortgage in principle', address: sample('zavov-no-mip') },
    { name: 'Zavov, with one', address: sample('zavov-yes-mip') },
    { name: 'A listing that refuses enquiries', address: listing(LISTING_IDS.withoutPhotos) },
    { name: 'A listing whose number comes late', address: listing(LISTING_IDS.approximateSize) },
    { name: 'A listing without a phone', address: listing(LISTING_IDS.agentWithoutPhone) },
  ],
  hints: [
    'Calls and enquiries are listed under the events. A number that starts 0306 is a tracking number; any other is the branch’s own.',
    'The first enquiry is followed by questions, and for 14 days the next ones are not: “Ask again” under Device ends that wait.',
    'The agent without a phone belongs to the group whose buyers are sent to Zavov. All others send them to Nusk.',
  ],
};
