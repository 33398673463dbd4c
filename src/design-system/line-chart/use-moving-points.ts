import { useEffect, useRef, useState } from 'react';

import { ANIMATION_DURATION_MODIFIER } from '@/config';
import { useLatest } from '@/utils/hooks';

import type { Point } from './lay-out-chart';

const DURATION_MS = 350 / ANIMATION_DURATION_MODIFIER;

/** With more or fewer points than before, each sets out from the old one at about its place in the line. */
function mix(from: readonly Point[], to: readonly Point[], progress: number): Point[] {
  return to.map((end, index) => {
    const start = from[Math.round((index * (from.length - 1)) / Math.max(to.length - 1, 1))] ?? end;
    return { x: start.x + (end.x - start.x) * progress, y: start.y + (end.y - start.y) * progress };
  });
}

/** Moves a line to its new points. They become SVG attributes: as styles, each frame would leave a class behind. */
export function useMovingPoints(points: readonly Point[]): readonly Point[] {
  const [shown, setShown] = useState(points);
  const latest = useLatest({ points, shown });
  const target = JSON.stringify(points);
  const lastTarget = useRef(target);

  useEffect(() => {
    if (lastTarget.current === target) return;
    lastTarget.current = target;
    const { shown: from, points: to } = latest.current;
    const startedAt = performance.now();

    let frame = requestAnimationFrame(function step() {
      const time = Math.min((performance.now() - startedAt) / DURATION_MS, 1);
      setShown(mix(from, to, 1 - (1 - time) ** 3));
      if (time < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [latest, target]);

  return shown;
}
