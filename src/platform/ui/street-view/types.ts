import type { Coordinates } from '@/utils/coordinates';

/** What this build can show of a street. */
export type StreetViewKind = 'photographs' | 'drawing' | 'none';

/** The view fills its parent. */
export type StreetViewProps = { coordinates: Coordinates; onError: () => void };
