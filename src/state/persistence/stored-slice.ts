import { createAction } from '@reduxjs/toolkit';

import { persistStorage, type SliceKey } from '@/storage';
import { isRecord } from '@/utils/json';
import { logger } from '@/utils/logger';

import type { Check } from './checks';

/** The slices that a departing user takes along start afresh. */
export const userLeft = createAction('USER_LEFT');

export type StoredRecord = Record<string, unknown>;
export type Migration = (record: StoredRecord) => StoredRecord;

/** Step n brings a record to version n, so the last step's number is the slice's version. */
export type Migrations = [Migration, ...Migration[]];

/** For a slice whose first records had version 0 already: a real step in this place would never run. */
export const NO_STEPS: Migrations = [(record) => record];

export type SlicePersistence<State> = {
  key: SliceKey;
  /** The fields that are stored, each with the check that it must pass to be restored. */
  fields: { [Field in keyof State]?: Check };
  migrations: Migrations;
  /** Runs on every restored record, after the migrations. */
  complete?: Migration;
};

/** A record is a JSON text whose fields are JSON texts again. */
function decode(text: string): StoredRecord {
  const fields: unknown = JSON.parse(text);
  if (!isRecord(fields)) throw new Error('It is not a record');
  return Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, JSON.parse(String(field))]));
}

function encode(record: StoredRecord): string {
  const fields = Object.entries(record).map(([name, field]) => [name, JSON.stringify(field)]);
  return JSON.stringify(Object.fromEntries(fields));
}

function versionOf({ _persist: meta }: StoredRecord): number {
  return isRecord(meta) && typeof meta.version === 'number' ? Math.max(meta.version, -1) : -1;
}

type AnySlice = SlicePersistence<StoredRecord>;

/** Of a list, only the entries of another shape are lost. */
function restoreField(name: string, value: unknown, check: Check = () => false): unknown {
  const usable = Array.isArray(value) ? value.filter((entry) => check([entry])) : value;
  if (!check(usable)) throw new Error(`Its field "${name}" has the wrong shape`);
  return usable;
}

function restore(text: string, { fields, migrations, complete }: AnySlice): StoredRecord {
  const stored = decode(text);
  const migrated = migrations.slice(versionOf(stored) + 1).reduce((record, step) => step(record), stored);
  const record = complete?.(migrated) ?? migrated;

  const present = Object.entries(fields).filter(([name]) => name in record);
  if (present.length === 0) throw new Error('It holds none of its fields');
  return Object.fromEntries(present.map(([name, check]) => [name, restoreField(name, record[name], check)]));
}

/** A damaged record is reported, and counts as absent. */
export async function readSlice(persistence: AnySlice): Promise<StoredRecord | undefined> {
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

/** Writes the slice whole, with its option lists, if a stored field has changed. */
export function writeSlice(
  { key, fields, migrations }: AnySlice,
  state: StoredRecord,
  before: StoredRecord | undefined,
): void {
  const names = Object.keys(fields);
  if (names.every((name) => state[name] === before?.[name])) return;

  const stored = Object.fromEntries(names.map((name) => [name, state[name]]));
  const version = migrations.length - 1;
  void persistStorage.setItem(`persist:${key}`, encode({ ...stored, _persist: { version } }));
}
