import { use, useEffect } from 'react';

import { BrowserMapContext } from './browser-map-context';
import type { PolygonProps } from './types';

export function Polygon({ coordinates, strokeColor, strokeWidth, fillColor, testID }: PolygonProps) {
  const map = use(BrowserMapContext);

  useEffect(
    () => map?.addPolygon({ coordinates, strokeColor, strokeWidth, fillColor, testID }),
    [map, coordinates, strokeColor, strokeWidth, fillColor, testID],
  );

  return null;
}
