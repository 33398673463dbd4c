/*
 * Runs the profile functions and both migrations through the storage module, comparing the stored
 * text under one user's key where its exact form matters.
 */
import { storage } from '@/storage';

import {
  getAnsweredTags,
  getSearchProfile,
  migrateSearchProfileScoreRemapping,
  migrateSearchProfileToPartialScores,
  removeTagPreference,
  setSmartTagScores,
  type SmartTagScores,
} from '.';

const KEY = 'search.search-profile:user:7';

// This clears the migration markers too; with them left in place, later remapping tests would
// change nothing.
beforeEach(() => storage.clearAll());

test('answers are clamped, merged, listed in asking order and can be taken back', () => {
  // The cast lets the unknown tag `moat` past the type, to show that it is dropped.
  setSmartTagScores(7, { patio: -0.2, moat: 1 } as SmartTagScores);
  expect(setSmartTagScores(7, { garden: 1.4, bath: 0.6 }).smartTags).toEqual({
    patio: 0,
    garden: 1,
    bath: 0.6,
  });

  removeTagPreference(7, 'garden');
  expect(getAnsweredTags(7)).toEqual(['bath', 'patio']);
  expect(getAnsweredTags(8)).toEqual([]);
});

test.each(['{', '[]', '{"smartTags":3}'])('the damaged profile %s reads as an empty one', (text) => {
  storage.set(KEY, text);
  expect(getSearchProfile(7)).toEqual({ smartTags: {} });
});

// The first result lists garden before patio because the scores are rebuilt in the order of the
// tag keys. The second keeps `moat`, since no known score changes and nothing is written.
test.each([
  [
    '{"smartTags":{"patio":0.25,"garden":0.75,"moat":1},"other":1}',
    '{"smartTags":{"garden":0.7,"patio":0.5},"other":1}',
  ],
  ['{"smartTags":{"garden":1,"moat":1}}', '{"smartTags":{"garden":1,"moat":1}}'],
  ['not json', 'not json'],
])('remapping turns %s into %s', (before, after) => {
  storage.set(KEY, before);
  migrateSearchProfileScoreRemapping();
  expect(storage.getString(KEY)).toBe(after);
});

test('each migration runs once for an installation', () => {
  const start = () => {
    storage.set('search.search-profile', '{}');
    setSmartTagScores(7, { garden: 0.75 });
    migrateSearchProfileToPartialScores();
    migrateSearchProfileScoreRemapping();
    return [storage.contains('search.search-profile'), getSearchProfile(7).smartTags.garden];
  };
  expect(start()).toEqual([false, 0.7]);
  expect(start()).toEqual([true, 0.75]);
});
