import { useQuery, useReactiveVar } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT } from '@/config';
import { showHome, useMyHomeProperties } from '@/features/property/tracking';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { MY_HOME_PROPERTY_QUERY, MY_HOME_TRACKED_PROPERTIES_QUERY } from '@/graphql';
import { useFetchUser } from '@/services/current-user';
import { REACTIVE_VARIABLE } from '@/services/network';
import { isMyHomeRelationship } from '@/services/property';

import { chooseHome } from './choose-home';

type ShownHome = {
  status: 'loading' | 'failed' | 'none' | 'ready';
  property: MyHomeProperty | undefined;
  /** Missing until the server has said. */
  loggedIn: boolean | undefined;
  retry: () => unknown;
};

/** Loads the home that `myHome` names, and keeps `myHome` on one of the user's homes while the tab is focused. */
export function useShownHome(): ShownHome {
  const isFocused = useIsFocused();
  const isSignedOut = useFetchUser('cache-only').userResponse?.user.loggedIn === false;
  const uprn = useReactiveVar(REACTIVE_VARIABLE.myHome)?.uprn;
  const list = useQuery(MY_HOME_TRACKED_PROPERTIES_QUERY, {
    variables: { offset: 0, limit: TRACKED_PROPERTIES_PAGINATION_LIMIT },
  });
  const home = useQuery(MY_HOME_PROPERTY_QUERY, { variables: { uprn: uprn ?? '' }, skip: !uprn });

  const user = list.loading ? undefined : list.data?.user;
  const { items = [], total = 0 } = user?.trackedProperties ?? {};
  const hasMore = total > items.length;
  const listedHomes = items.filter(({ property }) =>
    isMyHomeRelationship(property.trackedProperty?.relationship),
  );
  // New trackings go on top, so they can push every home off the first page.
  const needsWholeList = !uprn && hasMore && listedHomes.length === 0;
  const wholeList = useMyHomeProperties({ skip: !needsWholeList });

  // A skipped query keeps its last answer.
  const record = uprn ? home.data?.property : undefined;
  const wanted = user?.loggedIn
    ? chooseHome({
        uprn,
        property: record,
        isPropertyLoading: home.loading,
        homes: (needsWholeList ? wholeList.myHomeProperties : listedHomes).map(
          ({ property }) => property.uprn,
        ),
        isListComplete: !hasMore,
      })
    : undefined;
  const isOutOfLine = user !== undefined && wanted !== uprn;

  useEffect(() => {
    if (isFocused && isOutOfLine) showHome(wanted);
  }, [isFocused, isOutOfLine, wanted]);

  const asked = [list, ...(uprn ? [home] : []), ...(needsWholeList ? [wholeList] : [])];
  const property = isOutOfLine ? undefined : (record ?? undefined);

  function getStatus() {
    if (property) return 'ready';
    if (isOutOfLine || asked.some(({ loading }) => loading)) return 'loading';
    // A home that the user has, or may have, is not missing because the server could not say.
    const isMissed = uprn || (!isSignedOut && asked.some(({ error }) => error));
    return isMissed ? 'failed' : 'none';
  }

  return {
    status: getStatus(),
    property,
    loggedIn: user?.loggedIn,
    // A second failure shows as the query's error again.
    retry: () => Promise.allSettled(asked.map(({ refetch }) => refetch())),
  };
}
