import { findArea } from '../../world/areas';
import { PLACES, type Place } from '../../world/places';

/** What figures for an outcode are about: the place that it belongs to, or itself where it is no place's. */
export function findReportedArea(outcode: string): Place | undefined {
  const place = PLACES.find(({ outcodes }) => outcodes.includes(outcode));
  const area = findArea(outcode);
  if (place || area?.geoType !== 'outcode') return place;
  return { ...area.place, identifier: area.identifier, name: area.name, outcodes: [outcode] };
}
