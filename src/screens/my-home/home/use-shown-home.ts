import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { TRACKED_PROPERTIES_PAGINATION_LIMIT } from '@/config';
import { notify } from '@/design-system/toast';
import { useMyHomeProperties } from '@/features/property/tracking';
import { MY_HOME_PROPERTY_QUERY, MY_HOME_TRACKED_PROPERTIES_QUERY } from '@/graphql';
import { showHome, useIsSignedIn, useShownUprn } from '@/services/current-user';
import { useQuery } from '@/services/network';
import { isMyHomeRelationship } from '@/services/property';

import { decideHome, type HomeOnShow, type Knowledge } from './decide-home';

const FIRST_PAGE = { offset: 0, limit: TRACKED_PROPERTIES_PAGINATION_LIMIT };

type ShownHome = {
  home: HomeOnShow;
  retry: () => unknown;
};

/** Asks for what the decision needs, and keeps `myHome` on the home that is shown while the tab is focused. */
export function useShownHome(): ShownHome {
  const isFocused = useIsFocused();
  const { cache } = useApolloClient();
  const isSignedOut = !useIsSignedIn();
  const uprn = useShownUprn();
  const record = useQuery(MY_HOME_PROPERTY_QUERY, { variables: { uprn: uprn ?? '' }, skip: !uprn });
  const firstPage = useQuery(MY_HOME_TRACKED_PROPERTIES_QUERY, { variables: FIRST_PAGE });
  const user = firstPage.loading ? undefined : firstPage.data?.user;

  function getProperty() {
    const property = record.data?.property;
    if (property) return property;
    return record.loading ? 'loading' : property === null ? null : 'failed';
  }

  function getFirstPage(): Knowledge['list'] {
    if (!user) return firstPage.loading ? 'loading' : 'failed';
    const { total, items } = user.trackedProperties;
    const homes = items.filter(({ property }) =>
      isMyHomeRelationship(property.trackedProperty?.relationship),
    );
    return {
      loggedIn: user.loggedIn,
      homes: homes.map(({ property }) => property.uprn),
      isComplete: total <= items.length,
    };
  }

  const known: Knowledge = {
    uprn,
    property: getProperty(),
    list: getFirstPage(),
    isSignedOut,
    isMissing: (home) =>
      cache.readQuery({ query: MY_HOME_PROPERTY_QUERY, variables: { uprn: home } })?.property === null,
  };
  const firstDecision = decideHome(known);
  const needsWholeList = firstDecision.state === 'loading' && firstDecision.needsWholeList === true;
  const wholeList = useMyHomeProperties({ skip: !needsWholeList });

  function getWholeList(): Knowledge['list'] {
    if (wholeList.loading) return 'loading';
    if (wholeList.error) return 'failed';
    const homes = wholeList.myHomeProperties.map(({ property }) => property.uprn);
    return { loggedIn: true, homes, isComplete: true };
  }

  const home = needsWholeList
    ? decideHome({ ...known, uprn: undefined, list: getWholeList() })
    : firstDecision;
  const wanted = home.uprn;
  const isMissing = known.property === null;

  useEffect(() => {
    if (!isFocused || wanted === uprn) return;
    if (isMissing) notify({ type: 'error', heading: 'We couldn’t find that home' });
    showHome(wanted);
  }, [isFocused, isMissing, uprn, wanted]);

  const asked = [firstPage, ...(uprn ? [record] : []), ...(needsWholeList ? [wholeList] : [])];

  return {
    home,
    // A second failure shows as the query's error again.
    retry: () => Promise.allSettled(asked.map(({ refetch }) => refetch())),
  };
}
