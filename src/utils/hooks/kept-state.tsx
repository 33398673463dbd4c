import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Box<Value> = { value: Value };

const KeeperContext = createContext<Map<string, Box<unknown>> | undefined>(undefined);

/** Keeps the named state of the parts inside while they are unmounted to save memory. */
export function StateKeeper({ children }: { children: ReactNode }) {
  const [boxes] = useState(() => new Map<string, Box<unknown>>());
  return <KeeperContext value={boxes}>{children}</KeeperContext>;
}

/** A value that causes no render. With a name, in a `StateKeeper`, it outlives the component. */
export function useKeptBox<Value>(name: string | undefined, initial: Value): Box<Value> {
  const boxes = use(KeeperContext);
  const [box] = useState(() => {
    if (name === undefined) return { value: initial };
    const kept = boxes?.get(name) as Box<Value> | undefined;
    if (kept) return kept;
    const added = { value: initial };
    boxes?.set(name, added);
    return added;
  });
  return box;
}

/** `useState` that outlives the component in the same way, for what the user has typed, opened or loaded. */
export function useKeptState<Value>(name: string | undefined, initial: Value) {
  const box = useKeptBox(name, initial);
  const [value, setValue] = useState(box.value);
  useEffect(() => {
    box.value = value;
  }, [box, value]);
  return [value, setValue] as const;
}
