import { STATIC_MAP_API_KEY, STATIC_MAP_BASE_URL } from '@/config';
import type { AppTheme } from '@/design-system/tokens';
import type { MapType } from '@/platform/ui/map';
import type { Coordinates } from '@/utils/coordinates';

const toStyle = (...rules: string[]) => rules.map((rule) => `&style=${rule}`).join('');

const ANDROID_MAP_STYLE = toStyle('feature:poi|visibility:off');

const MAP_STYLE_DARK = toStyle(
  'feature:all|element:geometry|color:0x242f3e',
  'feature:all|element:labels.text.fill|color:0xb4b8c5',
  'feature:all|element:labels.text.stroke|color:0x242f3e',
  'feature:poi|visibility:off',
  'feature:poi.park|element:geometry|visibility:on|color:0x25403a',
  'feature:road|element:geometry.fill|color:0x3d4759',
  'feature:road|element:geometry.stroke|color:0x1f2733',
  'feature:road.highway|element:geometry.fill|color:0x5f5a73',
  'feature:transit|element:geometry|color:0x323c4d',
  'feature:water|element:geometry|color:0x16233a',
  'feature:water|element:labels.text.fill|color:0x66748c',
);

type MapImage = {
  coordinates: Coordinates;
  /** In layout units; the picture has twice as many pixels. */
  dimensions: { width: number; height: number };
  theme: AppTheme;
  mapType?: MapType;
};

export function getMapImageUrl({ coordinates, dimensions, theme, mapType }: MapImage): string {
  const place = `${coordinates.latitude},${coordinates.longitude}`;
  const query = [
    `center=${place}`,
    'format=png32',
    'zoom=15',
    `size=${dimensions.width}x${dimensions.height}`,
    `maptype=${mapType === 'satellite' ? 'satellite' : 'roadmap'}`,
    `markers=color:${theme.colors.palette.purple.replace('#', '0x')}|size:tiny|${place}`,
    'sensor=false',
    `key=${STATIC_MAP_API_KEY}`,
    'scale=2',
  ].join('&');

  return `${STATIC_MAP_BASE_URL}/maps/api/staticmap?${query}${theme.isDark ? MAP_STYLE_DARK : ANDROID_MAP_STYLE}`;
}
