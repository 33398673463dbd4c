/*
 * Lists the search journey: the search home, choosing a place, filters, results as a list or on a
 * map, ideal features and preferences. What a screen shows depends on its address, account, flags
 * and, in one case, a remote setting, so entries with the same address are variants and not
 * duplicates. For instance, /search-home appears five times, and the newcomer has it once with
 * NEW_SEARCH_SCREEN_V3 off and once with it on, where it asks a question.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';
import { sample, type Chapter } from './chapter';

/**
 * A flag that is left out is off, so each variant has to name the experiment it depends on, as the
 * second results map does with SEARCH_THIS_AREA. The remote setting is JSON text, so 'true' stands
 * for the boolean. In the best-matches address semantic_keywords is repeated, once for each
 * feature, which asks for a south-facing garden and a home office together.
 */
export const searchChapter: Chapter = {
  title: 'Search',
  screens: [
    { name: 'Search home', address: '/search-home' },
    { name: 'Search home, signed in', address: '/search-home', account: 'owner' },
    {
      name: 'Search home with new listings counted',
      address: '/search-home',
      account: 'collector',
      flags: [AmplitudeFlag.NEW_SEARCH_SCREEN_V3],
    },
    { name: 'Search home without updates', address: '/search-home', account: 'newcomer' },
    { name: 'Choose a place', address: '/search-locations' },
    { name: 'Filters', address: '/search-filters?geoIdentifier=oxford&geoLabel=Oxford' },
    { name: 'Homes for sale', address: '/for-sale/property/oxford/' },
    { name: 'Homes to rent', address: '/to-rent/property/oxford/' },
    {
      name: 'Homes with new builds and the partner’s ad',
      address: '/for-sale/property/oxford/?new_homes=include',
      remoteConfig: { display_experian_ad_units: 'true' },
    },
    { name: 'Homes on a map', address: sample('results-map') },
    {
      name: 'Map with “Search this area”',
      address: sample('results-map'),
      flags: [AmplitudeFlag.SEARCH_THIS_AREA],
    },
    { name: 'Map of a travel time', address: sample('travel-time-map') },
    {
      name: 'Ideal features: the step after the filters',
      address: sample('ideal-features'),
      flags: [AmplitudeFlag.SEMANTIC_SEARCH],
    },
    {
      name: 'Ideal features: best matches',
      address:
        '/for-sale/property/oxford/?semantic_keywords=south_facing_garden&semantic_keywords=home_office',
      flags: [AmplitudeFlag.SEMANTIC_SEARCH],
    },
    {
      name: 'Search preferences',
      address: '/search-preferences',
      account: 'owner',
      flags: [AmplitudeFlag.NEW_SEARCH_SCREEN_V3],
    },
    {
      name: 'Search home with a question',
      address: '/search-home',
      account: 'newcomer',
      flags: [AmplitudeFlag.NEW_SEARCH_SCREEN_V3],
    },
    { name: 'Sort the results', address: sample('sort-results-action-sheet') },
    { name: 'Change one filter', address: sample('search-filters-action-sheet') },
    { name: 'Change the ideal features', address: sample('ideal-features-action-sheet') },
    { name: 'Ideal features introduced', address: sample('semantic-search-filters-intro-action-sheet') },
    { name: 'A match explained', address: sample('semantic-match-indicator-action-sheet') },
    { name: 'Add preferences', address: sample('add-tags-action-sheet') },
    { name: 'Move a preference', address: sample('tag-tier-action-sheet') },
    { name: 'A preference’s question explained', address: sample('smart-tag-tooltip-action-sheet') },
  ],
  hints: [
    'Try Oxford, Bath, York or NW3.',
    'On a phone, ads and a row of new homes stand among the results. The outside service “ad-server” can run dry, fail, lag or send a template that the app does not know.',
    'As Olivia, draw the home’s “For you” panel up: it mixes new homes, recommendations, price drops and homes she saved.',
    'With ideal features the first eight homes are the matches, and a card after them asks how useful they were. Nothing has “room for a piano”.',
    'On the map, pins show their prices once you are close. A pin with a number holds several homes.',
  ],
};
