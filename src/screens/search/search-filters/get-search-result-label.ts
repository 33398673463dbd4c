/** Absent while it loads, null when none came back. */
export type ResultCount = number | null | undefined;

const MOST_COUNTED = 100;

export function getSearchResultLabel(count: ResultCount): string {
  if (count === undefined) return 'Loading...';
  if (count === null) return 'Apply Filters';
  return count > MOST_COUNTED ? `See ${MOST_COUNTED}+ homes` : `See ${count} homes`;
}
