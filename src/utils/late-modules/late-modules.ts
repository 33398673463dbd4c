import { useEffect, useState } from 'react';

import { useLatest } from '../hooks';

/**
 * Heavy code that a low room needs only now and then. It travels in the browser's late script, which
 * only `src/app` may name. Its user declares it here, and an area's `late.ts` lists it:
 *
 *     declare module '@/utils/late-modules' {
 *       interface LateModules {
 *         ModalSheetPanel: typeof ModalSheetPanel;
 *       }
 *     }
 */
export interface LateModules {}

type Table = { [Name in keyof LateModules]: () => LateModules[Name] };

type Source = {
  /** Nothing until the script has come. */
  getTable(): Table | undefined;
  load(): Promise<unknown>;
};

let source: Source | undefined;

export function provideLateModules(lateSource: Source): void {
  source = lateSource;
}

/** In development it is likelier the code that is wrong, and the first line says where. */
export const explainLoadFailure = (error: unknown): string =>
  __DEV__ ? String(error).replace(/\S*\/(?=src\/)|\n.*/gs, '') : 'Please check your signal or wi-fi.';

/** Rejects when the script cannot be fetched. */
export async function loadLateModule<Name extends keyof LateModules>(name: Name): Promise<LateModules[Name]> {
  await source?.load();
  const table = source?.getTable();
  if (!table) throw new Error(`${name} could not be loaded`);
  return table[name]();
}

/** The module, at once where the script is there; otherwise nothing until it has come. */
export function useLateModule<Name extends keyof LateModules>(
  name: Name,
  onFailure: (error: unknown) => void,
): LateModules[Name] | undefined {
  const [, setHasCome] = useState(false);
  const latestOnFailure = useLatest(onFailure);
  const table = source?.getTable();

  useEffect(() => {
    if (!table)
      loadLateModule(name).then(
        () => setHasCome(true),
        (error: unknown) => latestOnFailure.current(error),
      );
  }, [table, name, latestOnFailure]);

  return table?.[name]();
}
