import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, SCREEN } from '@/navigation';
import { getShownUprn, showChosenHome, showFirstHome } from '@/services/current-user';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tracked = (uprn: string, relationship: string) => ({
  property: { uprn, address: { fullAddress: `${uprn} High Street` }, trackedProperty: { relationship } },
});

const items = [tracked('1', 'HOMEOWNER'), tracked('2', 'TENANT'), tracked('3', 'LANDLORD')];

it.each([
  ['3 High Street', [SCREEN.TABS], '3'],
  ['Add another property', [SCREEN.TABS, SCREEN.PROPERTY_ADDRESS_LOOKUP], undefined],
])('lists the user’s own homes, and is gone after “%s”', async (text, stack, shownHome) => {
  await renderScreen(SCREEN.VALUATION_PROPERTY_SELECT, undefined, {
    user: { trackedProperties: { total: 3, items } },
    answers: { myHomeProperty: ({ uprn }) => items.find(({ property }) => property.uprn === uprn) ?? {} },
  });
  await passTime(600);
  expect(screen.getByText('3 High Street')).toBeOnTheScreen();
  expect(screen.queryByText('2 High Street')).toBeNull();

  fireEvent.press(screen.getByText(text));
  await passTime(600);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(stack);
  expect(getShownUprn()).toBe(shownHome);

  // The server ends the session, and the owner signs in again.
  act(() => {
    showFirstHome(undefined);
    showChosenHome(TEST_USER.userId);
  });
  expect(getShownUprn()).toBe(shownHome);
});

it('offers another home from the start, before those of the user have come', async () => {
  const user = { ...TEST_USER, trackedProperties: { total: 3, items } };
  await renderScreen(SCREEN.VALUATION_PROPERTY_SELECT, undefined, {
    user: {},
    answers: { trackedProperties: () => delay(3000).then(() => ({ user })) },
  });
  expect(screen.getByText('Add another property')).toBeOnTheScreen();
  while (!screen.queryByText('1 High Street')) await passTime(10);

  fireEvent.press(screen.getByText('1 High Street'));
  await passTime(600);
  expect(getShownUprn()).toBe('1');
});

it('says that further homes of the user have failed to load, and loads them again', async () => {
  const firstPage = { user: { ...TEST_USER, trackedProperties: { total: 3, items: items.slice(0, 1) } } };
  const answers: RenderOptions['answers'] = {
    trackedProperties: (variables) => ('limit' in variables ? firstPage : new Response('', { status: 500 })),
  };
  await renderScreen(SCREEN.VALUATION_PROPERTY_SELECT, undefined, { user: {}, answers });
  const retry = await screen.findByText('Try again');
  expect(screen.getByText('1 High Street')).toBeOnTheScreen();
  answers.trackedProperties = { user: { ...TEST_USER, trackedProperties: { total: 3, items } } };
  fireEvent.press(retry);
  expect(await screen.findByText('3 High Street')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

it('shows a home that was added meanwhile, also where the homes fill more than a page', async () => {
  let all = items.slice(1);
  const trackedProperties = ({ limit }: Record<string, unknown>) => ({
    user: { ...TEST_USER, trackedProperties: { total: all.length, items: limit ? all.slice(0, 1) : all } },
  });
  await renderScreen(SCREEN.VALUATION_PROPERTY_SELECT, undefined, {
    user: {},
    answers: { trackedProperties },
  });
  await passTime(600);
  fireEvent.press(screen.getByText('Add another property'));
  all = items;
  await passTime(60_000);
  act(() => navigationRef.navigate(SCREEN.VALUATION_PROPERTY_SELECT));
  await passTime(600);
  expect(screen.getByText('1 High Street')).toBeOnTheScreen();
});
