import { skipToken } from '@apollo/client/react';

import { INSIGHTS } from '@/graphql';
import { useQuery } from '@/services/network';

/** The editors' report on a postcode district. Null while it loads, after a failure, and where there is none. */
export function useLocalArea(outcode: string | null | undefined) {
  const { data, ...query } = useQuery(INSIGHTS, outcode ? { variables: { outcode } } : skipToken);
  const answer = data?.insightsArea;
  return { ...query, area: answer?.__typename === 'InsightsArea' ? answer.localArea : null };
}
