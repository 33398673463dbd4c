/*
 * Lists the screens for tracking a home, from onboarding to the options of a single property.
 * Where entries share a path, the account decides what is shown: /my-home has no home when signed
 * out, the owner's home for the owner, and one without details for the mover.
 */
import { sample, type Chapter } from './chapter';

/**
 * The postcodes and values in the hints are plain strings, so a change to the invented address
 * data has to be matched here by hand.
 */
export const myHomeChapter: Chapter = {
  title: 'My Home',
  screens: [
    { name: 'Onboarding', address: '/my-home-onboarding' },
    { name: 'Without a home', address: '/my-home' },
    { name: 'An owner’s home', address: '/my-home', account: 'owner' },
    { name: 'A home without details', address: '/my-home', account: 'mover' },
    { name: 'Choose a home', address: '/property-picker', account: 'landlord' },
    { name: 'Address search', address: '/property-address-lookup?activity=my_home' },
    { name: 'Add My Home', address: sample('add-my-home') },
    { name: 'Track a property', address: sample('track-property') },
    { name: 'A property’s alerts', address: sample('property-alerts'), account: 'owner' },
    { name: 'Property options', address: sample('property-actions'), account: 'collector' },
    { name: 'Property relationship', address: sample('property-relationship'), account: 'collector' },
    { name: 'About estimates', address: sample('estimates-info') },
    { name: 'About sale potential', address: sample('buyer-demand-info') },
    { name: 'Notification nudge', address: sample('push-nudge'), account: 'landlord' },
  ],
  hints: [
    'Postcodes are invented. AB1 2CD has five homes, worth from £20,000 to £2m; OX2 1AA is a whole street.',
    'ZZ1 1ZZ is unknown, ZZ0 0ZZ has no addresses, and looking up ZZ9 9ZZ fails.',
    'The owner’s second home has no estimate. The mover’s second one is the fifteenth that she tracks.',
  ],
};
