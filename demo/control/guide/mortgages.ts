/*
 * Lists the mortgage tools, from the general calculator to the pages about one home's mortgage.
 * Those pages take the home from the uprn parameter and run as the owner, while the general
 * calculator opens signed out.
 */
import { UPRNS } from '../../world/sold-homes';
import { sample, type Chapter } from './chapter';

/**
 * A bare name=value pair; the question mark is in each address. Changing the home here moves all
 * five pages that use it.
 */
const HOME = `uprn=${UPRNS.familySemi}`;

export const mortgagesChapter: Chapter = {
  title: 'Mortgages',
  screens: [
    { name: 'Mortgage calculator', address: '/mortgage-calculator' },
    { name: 'Repayment calculator', address: sample('repayment-calculator'), account: 'owner' },
    { name: 'Mortgage comparison', address: `/nusk-handover?${HOME}`, account: 'owner' },
    { name: 'Mortgage situation', address: `/mortgage-situation?${HOME}`, account: 'owner' },
    { name: 'Mortgage reminders', address: `/mortgage-reminders?${HOME}`, account: 'owner' },
    { name: 'Deal end date', address: `/deal-end-date?${HOME}`, account: 'owner' },
    { name: 'Remortgage question', address: `/remortgage-data-capture?${HOME}`, account: 'owner' },
  ],
  hints: [
    'Every listing with a price has the calculator. On a rental it works out what the rent would let you borrow.',
    'The lender’s name, rate and link come from the remote setting mortgage_provider_info.',
    'Open the link to the remortgage question while signed out: it asks you to sign in, and then returns.',
  ],
};
