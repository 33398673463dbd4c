export type RemoteConfigClient = {
  /** The defaults are registered first, so they hold even when the fetch fails. */
  fetchAndActivate(
    defaults: Record<string, string>,
    settings: { minimumFetchIntervalMillis: number; fetchTimeoutMillis: number },
  ): Promise<void>;
  /** The activated value, else the registered default, else empty text. */
  getString(key: string): string;
};
