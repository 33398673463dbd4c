/*
 * Lists an account's tracked homes one page at a time, with the total beside them. Each home is
 * presented with the given account put into the context.
 */
import type { Account } from '../../world/accounts';
import { findHome } from '../../world/sold-homes';
import type { Context } from '../context';
import { presentProperty } from '../properties';

/** Newest first; the whole list unless a page is asked for. */
export function presentTrackedHomes(
  account: Account,
  { offset, limit }: { offset?: number | null; limit?: number | null },
  context: Context,
) {
  // The spread makes a new array, so sorting leaves the map's order alone. A missing limit runs to
  // the end; a limit of 0 gives no items.
  const items = [...account.trackedHomes]
    .sort(([, a], [, b]) => b.trackedAt.getTime() - a.trackedAt.getTime())
    .slice(offset ?? 0)
    .slice(0, limit ?? undefined)
    .flatMap(([uprn, { trackedAt }]) => {
      // Homes that can't be found are dropped after paging, so a page can be shorter than its
      // limit. The total still counts them.
      const home = findHome(uprn);
      return home
        ? { createdAt: trackedAt.toISOString(), property: presentProperty(home, { ...context, account }) }
        : [];
    });
  return { total: account.trackedHomes.size, items };
}
