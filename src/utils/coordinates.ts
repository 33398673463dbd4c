/**
 * A position as two plain numbers; the type does not check their range.
 */
export type Coordinates = { latitude: number; longitude: number };
