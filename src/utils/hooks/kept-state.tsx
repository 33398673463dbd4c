import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Box<Value> = { value: Value };

const KeeperContext = createContext<Map<string, Box<unknown>> | undefined>(undefined);

/** Around parts that are taken out to save memory: what they keep by name is theirs again when they come back. */
export function StateKeeper({ children }: { children: ReactNode }) {
  const [boxes] = useState(() => new Map<string, Box<unknown>>());
  return <KeeperContext value={boxes}>{children}</KeeperContext>;
}

/** A value that no render waits for. Without a name, or a keeper around, it lives as long as its part. */
export function useKeptBox<Value>(name: string | undefined, initial: Value): Box<Value> {
  const boxes = use(KeeperContext);
  const [box] = useState(() => {
    const held = name === undefined ? undefined : (boxes?.get(name) as Box<Value> | undefined);
    const own = held ?? { value: initial };
    if (name !== undefined) boxes?.set(name, own);
    return own;
  });
  return box;
}

/** `useState` for what the user has typed, opened or loaded. */
export function useKeptState<Value>(name: string | undefined, initial: Value) {
  const box = useKeptBox(name, initial);
  const [value, setValue] = useState(box.value);
  useEffect(() => {
    box.value = value;
  }, [box, value]);
  return [value, setValue] as const;
}
