import { useEffect, useRef } from 'react';

/** The value passed at the previous render; nothing at the first. */
export function usePreviousProps<T>(value: T): T | undefined {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
