import { USER, type FetchUserQuery } from '@/graphql';
import { useQuery } from '@/services/network';

type User = FetchUserQuery['user'];

/** A field that has failed is `undefined`. One that is never null has taken the whole record along. */
export type KnownUser = {
  [Field in keyof User]: null extends User[Field] ? User[Field] | undefined : User[Field];
};

/** The whole record of the user. Whether there is a user at all, `useIsSignedIn` knows. */
export function useFetchUser() {
  const { data, loading, refetch } = useQuery(USER, { errorPolicy: 'all' });
  const userResponse: { user: KnownUser } | undefined = data;
  return { userResponse, loading, refetch };
}
