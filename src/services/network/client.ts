import { ApolloClient } from '@apollo/client';

import { createCache } from './cache';
import { link } from './links';

/** Usable from the first moment: each request waits for the session store and the user agent itself. */
export const client = new ApolloClient({
  cache: createCache(),
  link,
  devtools: { enabled: false },
  // By default a refetch replaces nested records whole, and takes from them what other screens have selected.
  defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
});
