import { SCREEN } from '@/navigation';

import { ROOT_ROUTES, type RouteRow } from '.';

/** They draw their own way back, or want an answer first. */
const WITHOUT: string[] = [
  SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN,
  SCREEN.CHANGE_PASSWORD,
  SCREEN.EDIT_ATTRIBUTES_SCREEN,
  SCREEN.FEEDBACK_FORM,
  SCREEN.MORTGAGE_SITUATION,
  SCREEN.NETWORK_ISSUE_SCREEN,
  SCREEN.PRIVACY,
  SCREEN.PROPERTY_ADDRESS_LOOKUP,
  SCREEN.PROPERTY_CONSENT_PREFERENCES,
  SCREEN.VALUATION_PROPERTY_SELECT,
];

/** Whether the stack's header stands above the page, with neither an arrow nor a cross. */
function lacksWayBack({ options }: RouteRow): boolean {
  const chosen = typeof options === 'function' ? options({ route: { key: '', name: '' } }) : options;
  return chosen?.headerShown !== false && !chosen?.headerBackVisible && !chosen?.header;
}

test('a page has an arrow or a cross in its header, but for the few that need none there', () => {
  const routes = Object.entries<RouteRow>(ROOT_ROUTES);
  const found = routes.filter(([, row]) => lacksWayBack(row)).map(([name]) => name);
  expect(found.sort()).toEqual(WITHOUT.sort());
});
