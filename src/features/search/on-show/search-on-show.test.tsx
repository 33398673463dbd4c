/*
 * Opens the results screen with the id of a saved search in its route, and checks that the save
 * button, the store and the route's params agree with the server's list. The cases cover a list
 * that has the id, lacks it, hangs or fails, and then deletions and signing out. Some tests
 * replace an entry of the answers once the screen is open, so that a later request gets another
 * list.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { signOut } from '@/features/account/sign-out';
import { getSavedSearchViewDates } from '@/features/search/saved';
import { goBack, navigationRef, SCREEN, type SearchRecord } from '@/navigation';
import { selectSavedSearchId } from '@/state/search';
import { store } from '@/state/store';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
const location = { identifier: 'oxford', value: 'Oxford' };

/**
 * The alerts' ids are built from the search's: "41" gets `alert_411` for e-mail and `alert_412`
 * for mobile.
 */
const having = (...ids: string[]) => ({
  user: {
    ...TEST_USER,
    savedSearches: ids.map((id) => ({
      id,
      filters: { geoSuggestion },
      alerts: [
        { id: `alert_${id}1`, channel: 'EMAIL' },
        { id: `alert_${id}2`, channel: 'MOBILE' },
      ],
    })),
  },
});

async function open(answers: NonNullable<RenderOptions['answers']>) {
  const app = await renderScreen(
    SCREEN.SEARCH_RESULTS,
    {
      key: 'oxford',
      geoSuggestion,
      filterParams: { page: 1, filters: { section: 'for-sale', location } },
      savedSearchId: '41',
    },
    { user: {}, answers },
  );
  // Reads the current route at each call, so after going back it tells the id of the screen below.
  const heldId = () => (app.route()?.params as SearchRecord).savedSearchId;
  return { ...app, heldId };
}

const button = () => screen.findByTestId('floating-save-search-button');
const mirrored = () => selectSavedSearchId(store.getState());

// The id decides, not the homes: search 40 has the same place as the open one and still does not
// count as it. Without a list, the id from the route stands.
test.each<[string | null, string, NonNullable<RenderOptions['answers']>[string]]>([
  ['41', 'has it', having('40', '41')],
  [null, 'has another one for the same homes', having('40')],
  ['41', 'is on its way', HANGS],
  ['41', 'could not be loaded', FAILS],
])('the saved search on show is %s when the list %s', async (id, _what, savedSearches) => {
  await open({ savedSearches });
  expect(await button()).toHaveTextContent(id ? 'Saved' : 'Save search');
  await waitFor(() => expect(mirrored()).toBe(id));
});

test('the view of a saved search is noted for its push alert', async () => {
  await open({ savedSearches: having('40', '41') });
  // Search 41 is the one on show, and its mobile alert is `alert_412`, noted without the prefix.
  await waitFor(() => expect([...getSavedSearchViewDates(TEST_USER.userId).keys()]).toEqual(['412']));
});

test.each([
  ['is gone when it was deleted elsewhere before', having('40'), 'Save search', 0],
  ['stays when the server refuses', having('41'), 'Saved', 1],
  ['stays when nobody knows', FAILS, 'Saved', 1],
])('a saved search that is not deleted %s', async (_what, list, label, failures) => {
  // Widened to `object` so that the other kinds of answer can take its place below.
  const answers = { savedSearches: having('41') as object, DeleteSavedSearch: { deleteSavedSearch: false } };
  const { sent, toasts, events } = await open(answers);
  expect(await button()).toHaveTextContent('Saved');
  answers.savedSearches = list;
  fireEvent.press(await button());

  // With no failure expected this wait ends at once, and the changed label below shows that the
  // answer was dealt with. In the other cases the toast shows it, as the label stays the same.
  await waitFor(() => expect(toasts()).toHaveLength(failures));
  await waitFor(async () => expect(await button()).toHaveTextContent(label));
  expect(sent('DeleteSavedSearch')).toEqual([{ input: { id: '41' } }]);
  expect(events('Unsave Search')).toEqual([]);
});

test('a deletion on another device is noticed when the app comes back', async () => {
  // The spy must be in place before the screen opens, or the listeners registered then would not
  // be recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const answers = { savedSearches: having('41') };
  await open(answers);
  expect(await button()).toHaveTextContent('Saved');

  answers.savedSearches = having('40');
  // The inner call still reaches the real clock, because a spy passes calls through until it gets
  // a value. From then on the time stands still, one minute ahead.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  for (const state of ['background', 'active'] as const)
    act(() => listen.mock.calls.forEach(([, listener]) => listener(state)));
  await waitFor(async () => expect(await button()).toHaveTextContent('Save search'));
});

test('it leaves with the user, and is not taken for the next one’s', async () => {
  const answers: NonNullable<RenderOptions['answers']> = { savedSearches: having('41') };
  const { heldId } = await open(answers);
  await waitFor(() => expect(mirrored()).toBe('41'));
  // Must be replaced before signing out, so that a request made from then on finds nobody logged
  // in.
  answers.savedSearches = { user: { ...TEST_USER, loggedIn: false, savedSearches: [] } };
  await act(() => signOut());

  await waitFor(() => expect(heldId()).toBeUndefined());
  expect(await button()).toHaveTextContent('Save search');
});

test('a deleted search leaves all its results, or the next search with that id would pass for it', async () => {
  const { heldId } = await open({
    savedSearches: having('41'),
    DeleteSavedSearch: { deleteSavedSearch: true },
  });
  const filterParams = { page: 1, filters: { section: 'for-sale', location } };
  // This second screen has no `key`, so the saved id is what ties it to the first one.
  const above = StackActions.push(SCREEN.SEARCH_RESULTS, {
    geoSuggestion,
    filterParams,
    savedSearchId: '41',
  });
  act(() => navigationRef.dispatch(above));
  expect(heldId()).toBe('41');
  fireEvent.press(await button());

  await waitFor(() => expect(heldId()).toBeUndefined());
  // The lower screen must have lost the id while it was covered, so there is no wait after going
  // back.
  act(goBack);
  expect(heldId()).toBeUndefined();
});
