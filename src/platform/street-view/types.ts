import type { Coordinates } from '@/navigation';

/** What this build can show of a street. */
export type StreetViewKind = 'photographs' | 'drawing' | 'none';

/** The view fills its parent. */
export type StreetViewProps = { coordinates: Coordinates; onError: () => void };
