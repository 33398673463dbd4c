import { useEffect, useState } from 'react';

/** True for the first milliseconds that a component is there. */
export function useMoment(duration: number): boolean {
  const [length] = useState(duration);
  const [isOver, setIsOver] = useState(length === 0);

  useEffect(() => {
    if (length === 0) return;
    const timer = setTimeout(() => setIsOver(true), length);
    return () => clearTimeout(timer);
  }, [length]);

  return !isOver;
}
