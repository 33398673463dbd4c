import { Polygon as NativePolygon } from 'react-native-maps';

import type { PolygonProps } from './types';

export function Polygon({ coordinates, ...props }: PolygonProps) {
  return <NativePolygon {...props} coordinates={[...coordinates]} geodesic tappable={false} zIndex={0} />;
}
