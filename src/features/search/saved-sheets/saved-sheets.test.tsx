import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { reloadSavedSearches } from '@/features/account/saved-searches';
import { getSavedSearchViewDates } from '@/features/search/saved';
import { goBack, navigate, navigationRef, SCREEN } from '@/navigation';
import { client, endSession } from '@/services/network';
import { useActiveSearch } from '@/state/active-search';
import { selectSavedSearchId } from '@/state/search';
import type { SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { delay } from '@/utils/async';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { pressTwice } from '@test/sign-in';

const ERROR_LINE = 'Sorry, something went wrong. Please try again.';
const FAILURE = { type: 'error', heading: 'Something went wrong' };

/** As the server lists a search for all homes. */
const KEPT_FILTERS = {
  ...Object.fromEntries(
    ['added', 'availableFrom', 'bathsMax', 'bathsMin', 'bedsMax', 'bedsMin', 'furnishedState', 'keywords']
      .concat(['priceFrequency', 'priceMax', 'priceMin', 'sizeSqft', 'isAuction', 'isRetirementHome'])
      .concat(['isSharedAccommodation', 'isSharedOwnership', 'isStudentAccommodation'])
      .map((field) => [field, '']),
  ),
  section: 'for-sale',
  newHomes: 'include',
  radius: '0',
  polyenc: null,
  feature: [],
  propertySubType: [],
  smartTags: [],
  tenure: [],
  includeRetirementHomes: true,
  includeSharedAccommodation: true,
  includeSharedOwnership: true,
};
const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
const filters = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;
const PUSH = { id: 'alert_5', channel: 'MOBILE', frequency: 0 };
const SAVED = {
  id: '41',
  searchFp: 'fp',
  name: 'Mine',
  alerts: [PUSH],
  filters: { ...KEPT_FILTERS, geoSuggestion },
};
const CREATED = { createNewSavedSearch: { searchFp: 'fp', userAlertId: 5 } };
const NONE = { user: { ...TEST_USER, savedSearches: [] as object[] } };
const LISTED = { user: { ...TEST_USER, savedSearches: [SAVED] } };

type KeptSearch = Omit<typeof SAVED, 'alerts'> & {
  alerts: { id: string; channel: string; frequency: number | null }[];
};

/** A server that has saved this search: saving the same homes again overwrites its name and alerts. */
const keeping = (search: KeptSearch) =>
  ({
    savedSearches: () => ({ user: { ...TEST_USER, savedSearches: [search] } }),
    CreateNewSavedSearch: ({ searchFields }) => {
      const { description, channel, frequency } = searchFields as Record<string, string>;
      search.name = description!;
      for (const alert of search.alerts) {
        const isOn = alert.channel === 'MOBILE' ? channel === 'mobile' : frequency !== '';
        alert.frequency = isOn ? Number(frequency) : null;
      }
      return CREATED;
    },
    AddAlertToSavedSearch: ({ input }) => {
      search.alerts.push({ ...(input as (typeof search.alerts)[0]), id: 'added' });
      return { addAlertToSavedSearch: search.alerts.at(-1) };
    },
    EditSavedSearchAlert: ({ input }) => {
      const { id, frequency, name = search.name } = input as { id: string; frequency: null; name?: string };
      search.name = name;
      const alert = search.alerts.find((candidate) => candidate.id === id)!;
      return { editSavedSearchAlert: Object.assign(alert, { frequency }) };
    },
  }) satisfies RenderOptions['answers'];

const EMAIL = { id: 'alert_6', channel: 'EMAIL', frequency: 7 };

const press = async (testID: string) => {
  const control = await screen.findByTestId(testID);
  await act(async () => fireEvent.press(control));
};
const savedSearchId = () => selectSavedSearchId(store.getState());

describe('from the results', () => {
  async function openSheet(
    answers: NonNullable<RenderOptions['answers']>,
    extra?: Partial<SearchParamsFilters>,
  ) {
    // The list has the search once it is saved.
    let savedSearches = NONE;
    answers.savedSearches ??= () => savedSearches;
    const create = answers.CreateNewSavedSearch ?? CREATED;
    answers.CreateNewSavedSearch = (variables) => {
      savedSearches = LISTED;
      return typeof create === 'function' ? create(variables) : create;
    };
    const app = await renderScreen(
      SCREEN.SEARCH_RESULTS,
      { geoSuggestion, filterParams: { page: 1, filters: { ...filters, ...extra } } },
      { user: {}, answers },
    );
    await press('floating-save-search-button');
    return app;
  }

  test('a search is saved once, and "Saved" deletes it by its id', async () => {
    const { sent, events, toasts } = await openSheet({ DeleteSavedSearch: { deleteSavedSearch: true } });
    fireEvent.changeText(await screen.findByLabelText('Search name'), 'Near work');
    await pressTwice('Save my search');

    await waitFor(() => expect(savedSearchId()).toBe('41'));
    expect(sent('CreateNewSavedSearch')).toMatchObject([
      { searchFields: { description: 'Near work', channel: 'mobile', frequency: '0' } },
    ]);
    expect(toasts()).toMatchObject([{ heading: 'Search saved', text: undefined }]);
    expect(getSavedSearchViewDates(TEST_USER.userId).has('5')).toBe(true);
    await waitFor(() => expect(events('Save Search')).toHaveLength(1));

    await press('floating-save-search-button');
    await waitFor(() => expect(savedSearchId()).toBeNull());
    expect(sent('DeleteSavedSearch')).toEqual([{ input: { id: '41' } }]);
  });

  test.each([FAILS, { createNewSavedSearch: null }])('a save that fails says so (%#)', async (answer) => {
    const { toasts } = await openSheet({ CreateNewSavedSearch: answer });
    await press('save-search-button');

    await screen.findByText(ERROR_LINE);
    expect(toasts()).toMatchObject([FAILURE]);
    expect(savedSearchId()).toBeNull();
  });

  test('a user whose session has ended is led to sign in, without the sheet above', async () => {
    const { sent, route } = await openSheet({});
    await screen.findByTestId('save-search-button');
    act(() => {
      client.cache.modify({
        id: client.cache.identify({ __typename: 'User', ...TEST_USER }),
        fields: { loggedIn: () => false },
      });
    });
    await press('save-search-button');

    await waitFor(() => expect(route()?.name).toBe(SCREEN.AUTHENTICATION));
    await waitFor(() => expect(screen.queryByTestId('save-search-button')).toBeNull());
    expect(sent('CreateNewSavedSearch')).toEqual([]);
  });

  test.each([0, 1])('whoever signs out after %i requests of a save hears no more of it', async (saves) => {
    const answers: NonNullable<RenderOptions['answers']> = {};
    const { sent, toasts } = await openSheet(answers);
    await screen.findByTestId('save-search-button');
    answers.savedSearches = () => {
      if (sent('CreateNewSavedSearch').length === saves) endSession();
      return NONE;
    };
    await press('save-search-button');
    await act(() => delay(200));

    expect(sent('CreateNewSavedSearch')).toHaveLength(saves);
    expect(toasts()).toEqual([]);
  });

  test('a save stands when the list cannot be loaded again', async () => {
    const answers: NonNullable<RenderOptions['answers']> = { savedSearches: NONE };
    const { toasts } = await openSheet(answers);
    await press('action-sheet-header-close-button');
    answers.savedSearches = FAILS;
    await press('floating-save-search-button');
    await press('save-search-button');

    await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Search saved' }]));
    expect(savedSearchId()).toBeNull();
  });

  const ON_FOOT = { duration: '2700', transportType: 'walking' };

  test.each([
    ['which looks alike in the list', 'its alerts are refused', {}],
    ['whose travel time the list leaves out', 'its alerts are refused', ON_FOOT],
    ['whose travel time the list leaves out', 'the answer is lost', ON_FOOT],
  ])(
    'a search saved again, %s, keeps what the user has not changed, also when %s',
    async (_, fault, extra) => {
      const search: KeptSearch = { ...SAVED, alerts: [PUSH, EMAIL].map((alert) => ({ ...alert })) };
      const server = keeping(search);
      const answers: NonNullable<RenderOptions['answers']> = { ...server };
      let isBroken = true;
      answers.CreateNewSavedSearch = (variables) => {
        const answer = server.CreateNewSavedSearch(variables);
        return isBroken && fault === 'the answer is lost' ? { createNewSavedSearch: null } : answer;
      };
      answers.EditSavedSearchAlert = (variables) =>
        isBroken ? { editSavedSearchAlert: null } : server.EditSavedSearchAlert(variables);
      const { toasts } = await openSheet(answers, extra);
      await screen.findByTestId('save-search-button');

      // Meanwhile, on another device.
      search.name = 'For Mum and Dad';
      search.alerts[0]!.frequency = null;
      await press('email-notification-toggle');
      await press('save-search-button');
      await screen.findByText(ERROR_LINE);
      isBroken = false;
      await press('save-search-button');

      await waitFor(() => expect(savedSearchId()).toBe('41'));
      expect(search).toMatchObject({
        name: 'For Mum and Dad',
        alerts: [{ frequency: null }, { frequency: null }],
      });
      expect(toasts().at(-1)).toMatchObject({ heading: 'Search saved', text: 'For Mum and Dad' });
    },
  );

  test('the form begins with the alerts of the search that looks alike, as they are by now', async () => {
    const search = { ...SAVED, alerts: [{ ...PUSH }] };
    const answers: NonNullable<RenderOptions['answers']> = { savedSearches: FAILS };
    await openSheet(answers);
    await screen.findByRole('button', { name: 'Try again' });
    Object.assign(answers, keeping(search));
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await screen.findByRole('switch', { name: 'Push notifications', checked: true });
    await press('action-sheet-header-close-button');

    Object.assign(search, { alerts: [EMAIL] });
    await press('floating-save-search-button');
    await screen.findByRole('switch', { name: 'Push notifications', checked: false });
    expect(screen.getByRole('radio', { name: 'Every 7 days' })).toBeChecked();
  });

  test('a search that only looks like a saved one never gets its name, not even by a save that fails', async () => {
    const alike = { ...SAVED, id: '40', searchFp: 'on foot', name: 'On foot' };
    const search = { ...SAVED, name: '' };
    const server = keeping(search);
    const saved: object[] = [alike];
    await openSheet({
      ...server,
      savedSearches: () => ({ user: { ...TEST_USER, savedSearches: saved } }),
      CreateNewSavedSearch: (variables) => {
        const answer = server.CreateNewSavedSearch(variables);
        if (saved.includes(search)) return answer;
        saved.push(search);
        // It is carried out, and the answer is lost.
        return { createNewSavedSearch: null };
      },
    });
    const offered = (await screen.findByLabelText('Search name')).props.value;
    await press('save-search-button');
    await screen.findByText(ERROR_LINE);
    expect(search.name).toBe(offered);
    await press('save-search-button');

    await waitFor(() => expect(savedSearchId()).toBe('41'));
    expect(offered).not.toBe('On foot');
    expect([alike.name, search.name]).toEqual(['On foot', offered]);
  });

  test('what a failed save has overwritten comes back, also when the sheet was closed since', async () => {
    const search: KeptSearch = { ...SAVED, alerts: [PUSH, EMAIL].map((alert) => ({ ...alert })) };
    const answers: NonNullable<RenderOptions['answers']> = keeping(search);
    const { EditSavedSearchAlert } = answers;
    answers.EditSavedSearchAlert = FAILS;
    await openSheet(answers);
    await press('email-notification-toggle');
    await press('save-search-button');
    await screen.findByText(ERROR_LINE);
    await press('action-sheet-header-close-button');

    answers.EditSavedSearchAlert = EditSavedSearchAlert!;
    await press('floating-save-search-button');
    await press('save-search-button');
    await waitFor(() => expect(savedSearchId()).toBe('41'));
    expect(search).toMatchObject({ name: 'Mine', alerts: [{ frequency: 0 }, { frequency: null }] });
  });

  const showTwoBeds = () => {
    const filterParams = { page: 1, filters: { ...filters, bedsMin: '2' } };
    navigationRef.setParams({ filterParams } as never);
  };
  const openNewHomes = () => {
    const filterParams = { page: 1, filters: { ...filters, newHomes: 'only' } };
    navigationRef.dispatch(StackActions.push(SCREEN.SEARCH_RESULTS, { geoSuggestion, filterParams }));
  };
  const openListing = () => navigate(SCREEN.LISTING_DETAILS, { listingId: '1' });

  test.each([
    ['goes on to other results', openNewHomes, null, '41'],
    ['goes on to a listing', openListing, null, '41'],
    ['changes the search', showTwoBeds, null, null],
  ])('whoever %s during the save finds the right results marked', async (_what, goOn, meanwhile, savedId) => {
    const goOnMeanwhile = () => {
      act(goOn);
      return CREATED;
    };
    const { toasts } = await openSheet({ CreateNewSavedSearch: goOnMeanwhile });
    await press('save-search-button');
    await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Search saved' }]));
    expect(savedSearchId()).toBe(meanwhile);

    if (goOn !== showTwoBeds) act(goBack);
    await waitFor(() => expect(savedSearchId()).toBe(savedId));
  });
});

describe('from the options of a saved search', () => {
  async function openOptions(answers: NonNullable<RenderOptions['answers']>) {
    answers.savedSearches ??= LISTED;
    useActiveSearch.getState().clearSearch();
    const app = await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined, { user: {}, answers });
    await press('saved-search-carousel-card-meatball-0');
    return app;
  }

  test('only what was changed is sent, and an edit that fails halfway can be repeated', async () => {
    const search: KeptSearch = { ...SAVED, alerts: [PUSH, EMAIL].map((alert) => ({ ...alert })) };
    const answers: NonNullable<RenderOptions['answers']> = keeping(search);
    const { EditSavedSearchAlert } = answers;
    const { sent, events, toasts } = await openOptions(answers);
    await press('manage-notifications');
    await screen.findByDisplayValue('Mine');

    search.name = 'Ours';
    search.alerts[1]!.frequency = 1;
    answers.EditSavedSearchAlert = { editSavedSearchAlert: null };
    await press('push-notification-toggle');
    await press('save-search-button');
    await screen.findByText(ERROR_LINE);
    expect(toasts()).toMatchObject([FAILURE]);

    answers.EditSavedSearchAlert = EditSavedSearchAlert!;
    await press('save-search-button');
    await waitFor(() => expect(toasts().at(-1)?.heading).toBe('Search alerts on'));
    expect(sent('EditSavedSearchAlert').at(-1)).toEqual({ input: { id: 'alert_5', frequency: null } });
    expect(search).toMatchObject({ name: 'Ours', alerts: [{ frequency: null }, { frequency: 1 }] });
    await waitFor(() => expect(events('Alter Push Alert')).toHaveLength(1));
    expect(events('Alter Email Alert')).toEqual([]);
  });

  test('a search without alerts is renamed by one that is off, and not saved anew', async () => {
    const search = { ...SAVED, alerts: [] };
    const { sent } = await openOptions(keeping(search));
    await press('manage-notifications');
    fireEvent.changeText(await screen.findByDisplayValue('Mine'), 'Ours');
    await press('save-search-button');

    await screen.findByText('Ours', { includeHiddenElements: true });
    expect(search).toMatchObject({ name: 'Ours', alerts: [{ frequency: null }] });
    expect(sent('CreateNewSavedSearch')).toEqual([]);
  });

  test('a search that a late list puts under the finger does not open its options', async () => {
    const answers: NonNullable<RenderOptions['answers']> = {};
    await openOptions(answers);
    await press('action-sheet-header-close-button');
    const newer = { ...SAVED, id: '42', name: 'Ours' };
    answers.savedSearches = { user: { ...TEST_USER, savedSearches: [newer, SAVED] } };
    await act(reloadSavedSearches);

    await screen.findByText('Ours');
    const options = screen.getByTestId('saved-search-carousel-card-meatball-0');
    fireEvent.press(options, { nativeEvent: { pageX: 300, pageY: 150 } });
    expect(screen.queryByTestId('delete-search')).toBeNull();
  });

  test('one that was deleted on another device says so', async () => {
    const answers: NonNullable<RenderOptions['answers']> = {};
    await openOptions(answers);
    answers.savedSearches = NONE;
    await press('manage-notifications');
    await screen.findByText('This saved search is no longer on your list.');
    expect(screen.queryByTestId('save-search-button')).toBeNull();
  });

  test('results stay their own saved search when the alerts of one that the list shows alike are changed', async () => {
    const answers: NonNullable<RenderOptions['answers']> = {
      savedSearches: { user: { ...TEST_USER, savedSearches: [SAVED, { ...SAVED, id: '42', name: 'Ours' }] } },
      EditSavedSearchAlert: { editSavedSearchAlert: PUSH },
      AddAlertToSavedSearch: { addAlertToSavedSearch: { id: 'alert_6', channel: 'EMAIL', frequency: null } },
    };
    const { toasts } = await renderScreen(SCREEN.SEARCH_LOCATIONS, undefined, { user: {}, answers });
    fireEvent.press(await screen.findByText('Ours'));
    await waitFor(() => expect(savedSearchId()).toBe('42'));

    useActiveSearch.getState().clearSearch();
    await act(async () => navigationRef.dispatch(StackActions.push(SCREEN.SEARCH_LOCATIONS)));
    await press('saved-search-carousel-card-meatball-0');
    await press('manage-notifications');
    await press('save-search-button');
    await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Search alerts on' }]));

    act(goBack);
    expect(savedSearchId()).toBe('42');
  });

  test.each([
    [true, 0, []],
    [false, 1, [FAILURE]],
  ])('a deletion answered %s leaves %i cards', async (deleteSavedSearch, cards, raised) => {
    const { sent, toasts } = await openOptions({ DeleteSavedSearch: { deleteSavedSearch } });
    await press('delete-search');

    await waitFor(() => {
      expect(sent('DeleteSavedSearch')).toHaveLength(1);
      expect(toasts()).toMatchObject(raised);
      expect(screen.queryAllByText('Mine', { includeHiddenElements: true })).toHaveLength(cards);
    });
  });
});
