import { createAction, type Reducer } from '@reduxjs/toolkit';
import { persistReducer, type PersistedState } from 'redux-persist';

import { leavesWith, persistStorage, type Departure, type SliceKey } from '@/storage';
import { isRecord } from '@/utils/json';
import { logger } from '@/utils/logger';

import type { Check } from './checks';

/** The slices that the departing user takes along start afresh. */
export const userLeft = createAction<Departure>('USER_LEFT');

/**
 * A slice is written whole, with its option lists: a row of quick presses is one write. The library waits this long
 * for each field that has changed, and after a start for all of them.
 */
const WRITE_AFTER_MS = 2000;

export type StoredRecord = Record<string, unknown>;
export type Migration = (record: StoredRecord) => StoredRecord;

export type SlicePersistence<State> = {
  key: SliceKey;
  /** The fields that are stored, each with the check that it must pass to be restored. */
  fields: { [Field in keyof State]?: Check };
  /** Step n brings a record to version n, so the last step's number is the slice's version. */
  migrations?: Migration[];
  /** Runs on every restored record, after the migrations. */
  complete?: Migration;
};

/** A record is a JSON text whose fields are JSON texts again. */
function decode(text: string): StoredRecord {
  const fields: unknown = JSON.parse(text);
  if (!isRecord(fields)) throw new Error('It is not a record');
  return Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, JSON.parse(String(field))]));
}

function versionOf({ _persist: meta }: StoredRecord): number {
  return isRecord(meta) && typeof meta.version === 'number' ? Math.max(meta.version, -1) : -1;
}

function restore<State>(
  text: string,
  { fields, migrations = [], complete }: SlicePersistence<State>,
): StoredRecord {
  const stored = decode(text);
  const migrated = migrations.slice(versionOf(stored) + 1).reduce((record, step) => step(record), stored);
  const record = complete?.(migrated) ?? migrated;

  const present = Object.entries<Check | undefined>(fields).filter(([name]) => name in record);
  if (present.length === 0) throw new Error('It holds none of its fields');
  for (const [name, check] of present) {
    if (!check?.(record[name])) throw new Error(`Its field "${name}" has the wrong shape`);
  }
  return Object.fromEntries(present.map(([name]) => [name, record[name]]));
}

async function readSlice<State>(persistence: SlicePersistence<State>): Promise<StoredRecord | undefined> {
  try {
    const text = await persistStorage.getItem(`persist:${persistence.key}`);
    return text === undefined ? undefined : restore(text, persistence);
  } catch (error) {
    // A parser's message quotes the text, and some records hold what a user earns.
    const reason = error instanceof SyntaxError ? 'It is not valid JSON' : String(error);
    logger.captureException(new Error(`The stored record "${persistence.key}" was reset. ${reason}`));
    return undefined;
  }
}

/** Keeps a slice on the device. A damaged record is reported, and its slice alone starts afresh. */
export function persistSlice<State extends object>(
  reducer: Reducer<State>,
  persistence: SlicePersistence<State>,
): Reducer<State> {
  const forgettingReducer: Reducer<State> = (state, action) => {
    const isForgotten = userLeft.match(action) && leavesWith(action.payload, `persist:${persistence.key}`);
    return reducer(isForgotten ? undefined : state, action);
  };
  const persisted = persistReducer(
    {
      key: persistence.key,
      version: (persistence.migrations?.length ?? 1) - 1,
      whitelist: Object.keys(persistence.fields),
      storage: persistStorage,
      getStoredState: () => readSlice(persistence) as Promise<PersistedState>,
      writeFailHandler: logger.captureException,
      throttle: WRITE_AFTER_MS,
      // The device's store answers at once, so there is nothing to time out.
      timeout: 0,
    },
    forgettingReducer,
  );
  // The library's own `_persist` field is nobody else's business.
  return persisted as unknown as Reducer<State>;
}
