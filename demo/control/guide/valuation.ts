/*
 * Lists the screens for adjusting an estimate and for booking a valuation. The first two share an
 * address and an account, so CHANGE_ESTIMATE_AGENT_VAL alone makes the difference between them.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import { UPRNS } from '../../world/sold-homes';
import { sample, type Chapter } from './chapter';

/**
 * The family semi is the owner's home, so the entries that use this address run as the owner.
 * Another home here needs a matching account.
 */
const CHANGE_ESTIMATE = `/change-estimate-questions?uprn=${UPRNS.familySemi}`;

/**
 * The booking page names no account and opens signed out.
 */
export const valuationChapter: Chapter = {
  title: 'Valuations',
  screens: [
    { name: 'Personalise an estimate', address: CHANGE_ESTIMATE, account: 'owner' },
    {
      name: 'Personalise an estimate, with an agent’s valuation',
      address: CHANGE_ESTIMATE,
      account: 'owner',
      flags: [AmplitudeFlag.CHANGE_ESTIMATE_AGENT_VAL],
    },
    { name: 'Choose your estimate', address: sample('estimate-preference'), account: 'owner' },
    { name: 'Update property details', address: sample('edit-attributes'), account: 'owner' },
    { name: 'Choose a home to value', address: '/valuation-property-select', account: 'landlord' },
    { name: 'Book an agent valuation', address: '/book-an-agent-valuation' },
  ],
  hints: [
    'Nothing in the app leads to “Book an agent valuation”: open it from here. Its leads appear in the list of events as “Valuation lead received”.',
    'AB1 2CD has five addresses, ZZ0 0ZZ has none, and looking up ZZ9 9ZZ fails. An e-mail address that ends in .invalid is refused.',
    'The switch “empty” on a save makes the server answer that it has stored nothing.',
  ],
};
