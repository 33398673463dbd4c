import { ApolloProvider } from '@apollo/client/react';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { renderScreen } from '@test/render-screen';

import { GlobalSheetContext } from '@/design-system/sheet';
import { SCREEN } from '@/navigation';
import { getShownUprn, showHome } from '@/services/current-user';
import { client } from '@/services/network';
import { DynamicStorageKeys, storage } from '@/storage';

import {
  PropertyActionsActionSheetContentContainer as Actions,
  PropertyUpdateRelationshipActionSheetContainerContent as Relationship,
} from '.';
import type { PropertyActionsPayload } from './sheet-payloads';

const PROPERTY: PropertyActionsPayload['property'] = {
  uprn: '1',
  address: null,
  trackedProperty: {
    __typename: 'TrackedProperty',
    isTracked: true,
    relationship: 'HOMEOWNER',
    permissions: { __typename: 'TrackedPropertyPermissions', hasPermissions: true, ids: ['1', '2'] },
  },
};
const UNRELATED = { ...PROPERTY.trackedProperty, relationship: null };
const LET = { ...PROPERTY.trackedProperty, relationship: 'LANDLORD' };
const PAYLOAD = { property: PROPERTY, hasPermissions: true, analytics: {} };

/** The server refuses the first save and takes the second. */
async function openSheet(content: ReactNode, shownUprn: string, trackedProperty: object = UNRELATED) {
  let saves = 0;
  const items = [PROPERTY, { ...PROPERTY, uprn: '2' }].map((property) => ({ property }));
  const app = await renderScreen(SCREEN.NETWORK_ISSUE_SCREEN, undefined, {
    user: { trackedProperties: { total: 2, items } },
    prepare: () => showHome(shownUprn),
    answers: {
      property: { property: PROPERTY },
      myHomeProperty: { property: { ...PROPERTY, trackedProperty } },
      saveTrackedProperty: () => ({ saveTrackedProperty: ++saves > 1 }),
      deleteTrackedProperty: () => ({ deleteTrackedProperty: ++saves > 1 }),
    },
  });
  const sheets = { showSheet: jest.fn(), hideSheet: jest.fn() };
  render(
    <ApolloProvider client={client}>
      <GlobalSheetContext value={sheets}>{content}</GlobalSheetContext>
    </ApolloProvider>,
  );
  return { ...app, ...sheets, countSaves: () => saves };
}

const shownUprn = () => getShownUprn();

test.each([
  ['Stop tracking property', <Actions key="a" {...PAYLOAD} />, '1', undefined],
  ['Remove property from My Home', <Actions key="b" {...PAYLOAD} isMyHome />, '1', undefined],
  ['Stop tracking property', <Actions key="e" {...PAYLOAD} />, '2', '2'],
  ["I'm the homeowner", <Relationship key="c" {...PAYLOAD} />, '2', '1'],
  ["I'm the landlord", <Relationship key="d" {...PAYLOAD} />, '2', '2'],
])('"%s" changes nothing when it is refused, and can be repeated', async (label, content, before, after) => {
  const { toasts, hideSheet, countSaves } = await openSheet(content, before);
  const promptKey = DynamicStorageKeys.hasSeenRelationshipPrompt('1');
  storage.set(promptKey, 'true');

  fireEvent.press(screen.getByText(label));
  fireEvent.press(screen.getByText(label));
  await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Something went wrong' }]));
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect([countSaves(), shownUprn(), storage.contains(promptKey)]).toEqual([1, before, true]);
  expect(hideSheet).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText(label));
  await waitFor(() => expect(hideSheet).toHaveBeenCalled());
  expect(shownUprn()).toBe(after);
  expect(storage.contains(promptKey)).toBe(label !== 'Stop tracking property');
});

test.each([
  [
    'Edit property alerts',
    SCREEN.PROPERTY_CONSENT_PREFERENCES,
    { type: 'update-property-permissions', property: { uprn: '1' } },
  ],
  ['Edit property features', SCREEN.EDIT_ATTRIBUTES_SCREEN, { uprn: '1' }],
])('"%s" closes the sheet and opens its screen', async (label, name, params) => {
  const { route, hideSheet } = await openSheet(<Actions {...PAYLOAD} isMyHome />, '1');
  fireEvent.press(screen.getByText(label));
  await waitFor(() => expect(route()).toMatchObject({ name, params }));
  expect(hideSheet).toHaveBeenCalled();
});

test('the relationship is asked for in a sheet of its own', async () => {
  const { showSheet } = await openSheet(<Actions {...PAYLOAD} relationship={null} />, '2');
  fireEvent.press(screen.getByTestId('property-actions-action-sheet-update-relationship-button'));
  await waitFor(() =>
    expect(showSheet).toHaveBeenCalledWith(expect.stringMatching(/relationship/), {
      payload: expect.objectContaining({ property: PROPERTY }),
    }),
  );
});

test('My Home offers only what makes a home one’s own, and marks what it is', async () => {
  await openSheet(<Relationship {...PAYLOAD} isMyHome />, '1', LET);
  expect(await screen.findByRole('radio', { checked: true })).toHaveAccessibleName("I'm the landlord");
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('a new relationship keeps the alerts', async () => {
  const { sent, toasts } = await openSheet(<Relationship {...PAYLOAD} />, '2');
  fireEvent.press(screen.getByText("I'm the tenant"));
  await waitFor(() => expect(toasts()).toHaveLength(1));

  const consents = { email: { hasConsented: true }, push: { hasConsented: false } };
  expect(sent('saveTrackedProperty')).toMatchObject([
    { trackedProperty: { relationship: 'TENANT', consents } },
  ]);
});
