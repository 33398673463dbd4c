import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef, type SearchRecord, type SemanticSearchRouteParams } from '@/navigation';

type State = NavigationState | PartialState<NavigationState>;

/** Every route, with the key of the navigator that it belongs to. */
const routesIn = (state: State | undefined): { navigator?: string; route: State['routes'][number] }[] =>
  state?.routes.flatMap((route) => [{ navigator: state.key, route }, ...routesIn(route.state)]) ?? [];

function setSavedSearchId(isMeant: (search: Partial<SearchRecord>) => boolean, savedSearchId?: string) {
  for (const { navigator, route } of routesIn(navigationRef.getRootState())) {
    const params: Partial<SemanticSearchRouteParams> = route.params ?? {};
    const { started } = params;
    const changes = {
      ...(isMeant(params) && { savedSearchId }),
      ...(started && isMeant(started) && { started: { ...started, savedSearchId } }),
    };
    if (Object.keys(changes).length === 0) continue;
    navigationRef.dispatch({ ...CommonActions.setParams(changes), source: route.key, target: navigator });
  }
}

/** Tells the screens of a search which saved search it is from now on. The user may have left its results by then. */
export const markSaved = (searchKey: string, savedSearchId: string): void =>
  setSavedSearchId(({ key }) => key === searchKey, savedSearchId);

/** For a deleted search. Screens that show it forget its id, which the server may give to another search. */
export const forgetSaved = (savedSearchId: string): void =>
  setSavedSearchId((search) => search.savedSearchId === savedSearchId);
