import { CombinedGraphQLErrors } from '@apollo/client';

/** The server answered, but knows no such place. */
export function isGeoNotFoundError(error: unknown): boolean {
  return (
    CombinedGraphQLErrors.is(error) &&
    error.errors.some(({ extensions }) => extensions?.code === 'GEO_NOT_FOUND')
  );
}
