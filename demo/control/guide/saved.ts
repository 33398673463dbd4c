/*
 * Lists saved listings, hidden listings and saved searches. The same path appears under several
 * accounts because their records differ: /hidden-listings is filled for the collector and empty
 * for the newcomer.
 */
import { sample, type Chapter } from './chapter';

/**
 * Leaving out the account is what makes the first entry the signed-out view of /saved.
 */
export const savedChapter: Chapter = {
  title: 'Saved',
  screens: [
    { name: 'Signed out', address: '/saved' },
    { name: 'Saved listings of every kind', address: '/saved', account: 'collector' },
    { name: 'Hidden listings', address: '/hidden-listings', account: 'collector' },
    { name: 'No hidden listings', address: '/hidden-listings', account: 'newcomer' },
    { name: 'New properties of an alert', address: sample('new-listings'), account: 'owner' },
    { name: 'Save a search', address: sample('save-search-action-sheet'), account: 'newcomer' },
    { name: 'Options of a saved search', address: sample('search-actions-action-sheet'), account: 'owner' },
  ],
  hints: [
    'The collector has saved homes that are under offer, let and expired, and has hidden thirty.',
    'The owner’s “Oxford rentals” is stored as £500 a week, and opens as up to £2,167 pcm.',
    'A search that is saved under the name “fail” cannot be deleted.',
  ],
};
