import { InMemoryCache, setLogVerbosity, type Cache, type DocumentNode } from '@apollo/client';
import { visit } from 'graphql';

import { keyOf, rootFieldsOf } from './answers';
import { leaveOutEmptyEntries } from './empty-entries';
import { leaveOutFailed, listMissing } from './failed-fields';

/**
 * What one looks at and leaves, and how many MB Apollo goes on remembering of each: a search of sold prices, a listing, a
 * home, and a saved home that scrolls past.
 */
const REMEMBERED_MB = new Map([
  ['propertiesMapSearch', 1],
  ['listingDetails', 1],
  ['property', 1],
  ['listing', 0.15],
]);

/** Long enough for the screen below to have come back into view. */
const TIDY_AFTER_MS = 500;

/** Forgetting costs a new reading of all that is on show, so it is done once for several that have left. */
const FORGET_FROM_MB = 4;

const documentsWithWholeLists = new WeakMap<DocumentNode, DocumentNode>();

/**
 * Holds the list of saved homes as one value, which is what the cache takes a field without a selection for. As records,
 * a thousand of them would freeze the app each time they are read anew. Apollo's `DocumentTransform` won't do: it
 * remembers who has called it, and so all that `gc` should forget.
 */
function withWholeLists(document: DocumentNode): DocumentNode {
  const transformed =
    documentsWithWholeLists.get(document) ??
    visit(document, {
      Field: (field) =>
        field.name.value === 'savedListingSummaries' ? { ...field, selectionSet: undefined } : undefined,
    });
  documentsWithWholeLists.set(document, transformed);
  return transformed;
}

/** Apollo's cache, which also knows half answers, and forgets the searches that the user has left. */
export class AppCache extends InMemoryCache {
  private readonly documents = new WeakMap<DocumentNode, DocumentNode>();
  private readonly opened = new Set<Cache.WatchOptions>();
  private tidying?: ReturnType<typeof setTimeout>;
  private leftMB = 0;
  /** By question, what it still lacks because that has failed. */
  private readonly lacks = new Map<string, string>();

  /**
   * The client knows a watched query by the identity of its transformed document, and `gc` forgets those:
   * an open list would then lose its data while its next page loads. Needed for as long as `gc` does that.
   */
  override transformDocument(document: DocumentNode): DocumentNode {
    const transformed = this.documents.get(document) ?? super.transformDocument(document);
    this.documents.set(document, transformed);
    return transformed;
  }

  /**
   * After each change the client reads what is on show a second time, without optimistic writes. The app makes none,
   * so that is the same reading, which would only be remembered twice.
   */
  override diff<TData = unknown>(given: Cache.DiffOptions<TData>) {
    const options = { ...given, query: withWholeLists(given.query), optimistic: true };
    const diff = super.diff(options) as Cache.InternalDiffResultWithDataState<TData>;
    // Where some fields of an answer have failed, its question counts as answered without them. Otherwise the client
    // would ask again at once, and the screen would not hear of changes to the fields that did come.
    const lacks = diff.complete ? undefined : this.lacks.get(keyOf(options));
    if (!lacks || lacks !== listMissing(diff)) return diff;
    const half = super.diff({ ...options, returnPartialData: true });
    return { ...half, complete: true, dataState: 'complete' } as unknown as typeof diff;
  }

  override read<TData = unknown>({ rootId: id, ...options }: Cache.ReadOptions<TData>): TData | null {
    return this.diff<TData>({ returnPartialData: false, ...options, id }).result as TData | null;
  }

  /**
   * The API answers null where a service behind it has failed, and names the field in `errors`. That is not the null of
   * "there is none": what is held of the field stays, and otherwise it is unknown.
   */
  override write<TData = unknown>(given: Cache.WriteOptions<TData>) {
    const options = { ...given, query: withWholeLists(given.query) };
    const key = keyOf(options);
    const hasFailedFields = leaveOutFailed(options);
    if (hasFailedFields) leaveOutEmptyEntries(options.result);
    if (!hasFailedFields && !this.lacks.has(key)) return super.write(options);

    // In development the client would call what is missing a mistake.
    const verbosity = setLogVerbosity('silent');
    const written = super.write(options);
    setLogVerbosity(verbosity);
    this.lacks.set(key, listMissing(super.diff({ ...options, optimistic: true })));
    return written;
  }

  override reset(options?: Cache.ResetOptions) {
    this.lacks.clear();
    return super.reset(options);
  }

  override watch<TData = unknown>(options: Cache.WatchOptions<TData>): () => void {
    const stop = super.watch(options);
    const [size] = rootFieldsOf(options.query).flatMap(({ name }) => REMEMBERED_MB.get(name.value) ?? []);
    if (size === undefined) return stop;

    const watched = options as Cache.WatchOptions;
    this.opened.add(watched);
    return () => {
      stop();
      this.opened.delete(watched);
      this.leftMB += size;
      clearTimeout(this.tidying);
      this.tidying = setTimeout(() => this.tidy(), TIDY_AFTER_MS);
    };
  }

  private tidy() {
    this.dropLeftSearches();
    if (this.leftMB < FORGET_FROM_MB) return;
    this.leftMB = 0;
    // Apollo remembers what it has read for each set of variables, a megabyte for a search that is never read again,
    // and can forget it only all at once. What is on show is read anew here, or the next answer would wait.
    this.gc({ resetResultCache: true });
    this.broadcastWatches();
  }

  /** Otherwise their pages, or a refusal, would stay in the cache for as long as the app runs. */
  private dropLeftSearches() {
    const shown = new Set(
      [...this.opened].flatMap(({ query, variables }) =>
        rootFieldsOf(query).map((field) =>
          this.policies.getStoreFieldName({
            typename: 'Query',
            fieldName: field.name.value,
            field,
            variables,
          }),
        ),
      ),
    );
    this.modify({
      broadcast: false,
      fields: {
        propertiesMapSearch: (held, { storeFieldName, DELETE }) =>
          shown.has(storeFieldName) ? held : DELETE,
      },
    });
  }
}
