import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

import { compact } from '@/utils/list';

/** Its entries are known by their place, so the empty ones stay. */
const LIST_IN_ORDER_OF_REQUEST = 'savedSearchSummaries';

/**
 * The API may leave single entries of a list empty, which no screen could show. Changes the answer itself, as a copy of
 * a thousand homes would take long.
 */
export function leaveOutEmptyEntries(answer: unknown): void {
  if (typeof answer !== 'object' || !answer) return;
  const fields = answer as Record<string, unknown>;
  for (const [name, value] of Object.entries(fields)) {
    leaveOutEmptyEntries(value);
    const hasGaps = Array.isArray(value) && value.includes(null);
    if (hasGaps && name !== LIST_IN_ORDER_OF_REQUEST) fields[name] = compact(value);
  }
}

/**
 * Where fields have failed, their paths count the empty entries too. So the cache takes those out, once it has read the
 * paths.
 */
export const emptyEntriesLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors = [] }) => {
      if (errors.length === 0) leaveOutEmptyEntries(data);
    }),
  ),
);
