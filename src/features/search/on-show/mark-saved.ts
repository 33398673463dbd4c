import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef, type SearchRecord } from '@/navigation';

type State = NavigationState | PartialState<NavigationState>;

/** Every route, with the key of the navigator that it belongs to. */
const routesIn = (state: State | undefined): { navigator?: string; route: State['routes'][number] }[] =>
  state?.routes.flatMap((route) => [{ navigator: state.key, route }, ...routesIn(route.state)]) ?? [];

function setSavedSearchId(isMeant: (search: Partial<SearchRecord>) => boolean, savedSearchId?: string) {
  for (const { navigator, route } of routesIn(navigationRef.getRootState())) {
    if (!isMeant(route.params ?? {})) continue;
    navigationRef.dispatch({
      ...CommonActions.setParams({ savedSearchId }),
      source: route.key,
      target: navigator,
    });
  }
}

/** Tells the list and the map of a search which saved search it is from now on. The user may have left them by then. */
export const markSaved = (searchKey: string, savedSearchId: string): void =>
  setSavedSearchId(({ key }) => key === searchKey, savedSearchId);

/** For a deleted search. Screens that show it forget its id, which the server may give to another search. */
export const forgetSaved = (savedSearchId: string): void =>
  setSavedSearchId((search) => search.savedSearchId === savedSearchId);
