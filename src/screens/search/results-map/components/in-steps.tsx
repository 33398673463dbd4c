import { useEffect, useState, type ReactElement } from 'react';

const STEP = 100;

/** Draws a few more children with each frame. A thousand pins at once would freeze the app for seconds. */
export function InSteps({ children }: { children: readonly ReactElement[] }) {
  const [count, setCount] = useState(STEP);
  const isWhole = count >= children.length;

  useEffect(() => {
    if (isWhole) return undefined;
    const frame = requestAnimationFrame(() => setCount(count + STEP));
    return () => cancelAnimationFrame(frame);
  }, [count, isWhole]);

  return children.slice(0, count);
}
