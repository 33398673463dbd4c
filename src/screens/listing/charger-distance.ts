/** The API rounds to tenths of a mile, so 0 stands for anything nearer than that. */
export function formatChargerDistance(miles: number): string {
  if (miles === 0) return '<0.1 miles';
  return miles === 1 ? '1 mile' : `${miles} miles`;
}
