import { useLayoutEffect, useRef, type RefObject } from 'react';

/** Lets a listener that is made once reach the value of the latest render. */
export function useLatest<T>(value: T): Readonly<RefObject<T>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
