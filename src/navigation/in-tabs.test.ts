import { aloneInTabs, inTabs, reset, SCREEN } from '.';

const place = { geoSuggestion: {} };

test.each([
  ['a tab', inTabs(SCREEN.MY_HOME, { isDeepLink: true }), [SCREEN.MY_HOME], []],
  ["a stack's first screen", inTabs(SCREEN.SEARCH_HOME), [SCREEN.SEARCH_NAVIGATOR], [SCREEN.SEARCH_HOME]],
  [
    'a later one',
    inTabs(SCREEN.HOUSE_PRICES_SEARCH_FILTERS, place),
    [SCREEN.HOUSE_PRICES_NAVIGATOR],
    [SCREEN.HOUSE_PRICES_HOME, SCREEN.HOUSE_PRICES_SEARCH_FILTERS],
  ],
  [
    'a later one alone',
    aloneInTabs(SCREEN.SEARCH_FILTERS, place),
    [SCREEN.SEARCH_NAVIGATOR],
    [SCREEN.SEARCH_FILTERS],
  ],
])('the tabs open at %s', (_what, { state }, tabs, stack) => {
  expect(state?.routes.map(({ name }) => name)).toEqual(tabs);
  expect(state?.routes[0]?.state?.routes.map(({ name }) => name) ?? []).toEqual(stack);
});

test('a wrong screen or parameter does not compile', () => {
  // @ts-expect-error It lies above the tabs.
  inTabs(SCREEN.BUYER_DEMAND, { uprn: '1' });
  // @ts-expect-error The place is missing.
  inTabs(SCREEN.SEARCH_FILTERS);
  // @ts-expect-error The UPRN is a text.
  reset(inTabs(SCREEN.MY_HOME), { name: SCREEN.BUYER_DEMAND, params: { uprn: 1 } });
  // @ts-expect-error The parameters are missing.
  reset(inTabs(SCREEN.MY_HOME), { name: SCREEN.BUYER_DEMAND });
  // @ts-expect-error It lies in the tabs.
  reset({ name: SCREEN.SEARCH_HOME });
  // @ts-expect-error Nobody has checked what lies in these tabs.
  reset({ name: SCREEN.TABS, state: { index: 0, routes: [{ name: 'Nowhere' }] } });
});
