import type { MyHomeProperty } from '@/features/property/vocabulary';

import { decideHome, type Knowledge } from './decide-home';

const related = (relationship: 'LANDLORD' | 'TENANT') =>
  ({ trackedProperty: { isTracked: true, relationship } }) as MyHomeProperty;
const listed = (homes: string[], isComplete = false) => ({ loggedIn: true, homes, isComplete });
const SIGNED_OUT = { loggedIn: false, homes: [], isComplete: true };

// The device remembers home 9, which the first page of the list does not hold.
type Case = Partial<Omit<Knowledge, 'isMissing'>> & { missing?: string[] };

test.each<[string, Case, string]>([
  ['a listed home is shown', { uprn: '2', property: related('LANDLORD') }, 'ready 2'],
  ['a home beyond the first page is shown', { property: related('LANDLORD') }, 'ready 9'],
  ['a home is shown before the list is known', { property: related('LANDLORD'), list: 'loading' }, 'ready 9'],
  ['and without the list', { property: related('LANDLORD'), list: 'failed' }, 'ready 9'],
  ['nothing is decided while it loads', { property: 'loading', list: listed(['1'], true) }, 'loading 9'],

  ['without a choice the first is taken', { uprn: undefined, property: 'loading' }, 'loading 1'],
  ['one that is a home no more gives way', { property: related('TENANT') }, 'loading 1'],
  ['the last home is gone', { property: related('TENANT'), list: listed([], true) }, 'none'],
  ['the others may stand beyond the first page', { uprn: undefined, list: listed([]) }, 'loading, needs all'],

  ['a home that fails is kept', { uprn: '2' }, 'failed 2'],
  ['even if it may be none', {}, 'failed 9'],
  ['unless the whole list is known', { list: listed(['1', '2'], true) }, 'loading 1'],
  ['one that does not exist gives way', { uprn: '1', property: null, missing: ['1'] }, 'loading 2'],
  ['but not before the list is known', { property: null, list: 'loading' }, 'loading 9'],
  ['nor to one that does not exist either', { property: null, missing: ['1'] }, 'loading 2'],
  [
    'if none of them exists, the search ends',
    { uprn: '2', property: null, missing: ['1', '2'], list: listed(['1', '2'], true) },
    'failed 2',
  ],

  ['a failed list is not told as having no home', { uprn: undefined, list: 'failed' }, 'failed'],
  ['but to a visitor it is', { uprn: undefined, list: 'failed', isSignedOut: true }, 'none'],
  ['signed out, the home is forgotten', { property: related('LANDLORD'), list: SIGNED_OUT }, 'none'],
])('%s', (_, { missing = [], ...known }, expected) => {
  const home = decideHome({
    uprn: '9',
    property: 'failed',
    list: listed(['1', '2']),
    isMissing: (uprn) => missing.includes(uprn),
    isSignedOut: false,
    ...known,
  });
  const needsAll = home.state === 'loading' && home.needsWholeList ? ', needs all' : '';
  expect(`${home.state} ${home.uprn ?? ''}`.trim() + needsAll).toBe(expected);
});
