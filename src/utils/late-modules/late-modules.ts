import { useEffect, useState } from 'react';

import { useLatest } from '../hooks';

/**
 * Heavy code that a low room needs only now and then. It travels in the browser's late script, which
 * only `src/app` may name. Its user declares it here, and an area's `late.ts` exports it:
 *
 *     declare module '@/utils/late-modules' {
 *       interface LateModules {
 *         ModalSheetPanel: typeof ModalSheetPanel;
 *       }
 *     }
 */
export interface LateModules {}

type Source = {
  /** Nothing until the script has come. */
  getModules(): LateModules | undefined;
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
  const modules = source?.getModules();
  if (!modules) throw new Error(`${name} could not be loaded`);
  return modules[name];
}

/** The module, at once where the script is there; otherwise nothing until it has come. */
export function useLateModule<Name extends keyof LateModules>(
  name: Name,
  onFailure: (error: unknown) => void,
): LateModules[Name] | undefined {
  const [, setHasCome] = useState(false);
  const latestOnFailure = useLatest(onFailure);
  const modules = source?.getModules();

  useEffect(() => {
    if (!modules)
      loadLateModule(name).then(
        () => setHasCome(true),
        (error: unknown) => latestOnFailure.current(error),
      );
  }, [modules, name, latestOnFailure]);

  return modules?.[name];
}
