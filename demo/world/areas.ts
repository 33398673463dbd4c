import { distanceKm, type Coordinates } from './geometry';
import { drawOutline, PLACES, type Place } from './places';
import { SAMPLE_STREET, STREET_OF_THE_SAMPLE, STREETS, streetsOf, type Street } from './streets';

/** Anything one can search in, from all of London down to one postcode. */
export interface Area {
  identifier: string;
  geoType: 'city' | 'county' | Place['kind'] | 'neighbourhood' | 'outcode' | 'street' | 'postcode';
  name: string;
  label: string;
  subLabel: string | null;
  centre: Coordinates;
  radiusKm: number;
  outline: Coordinates[];
  streets: ReadonlySet<Street>;
  /** The place that the area lies in, or the first of those it spans. */
  place: Place;
}

type Naming = Pick<Area, 'identifier' | 'geoType' | 'name' | 'label' | 'subLabel'>;

const FULL_POSTCODE = /^([a-z]{1,2}\d[a-z\d]?)\d[a-z]{2}$/;
const MOST_SUGGESTIONS = 8;
const SHORTEST_GUESS = 3;

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .match(/[\p{L}\d]+/gu) ?? [];
const slugOf = (text: string) => wordsOf(text).join('-');
/** "King's Cross, London" and "kings-cross-london" have the same key. */
const keyOf = (text: string) => wordsOf(text).join('');

function areaOfPlace(place: Place): Area {
  const { identifier, kind, name, label, county, region, centre, radiusKm, outline } = place;
  const subLabel = label === name && county !== name ? county : region;
  const streets = new Set(streetsOf(place));
  return {
    identifier,
    geoType: kind,
    name,
    label,
    subLabel: kind === 'district' ? null : subLabel,
    centre,
    radiusKm,
    outline,
    streets,
    place,
  };
}

/** One area for each identifier that `describe` gives, drawn around the streets that share it. */
function gatherStreets(describe: (street: Street) => Naming | null, among = STREETS): Area[] {
  const groups = new Map<string, { naming: Naming; place: Place; streets: Street[] }>();
  for (const street of among) {
    const naming = describe(street);
    if (!naming) continue;
    const group = groups.get(naming.identifier) ?? { naming, place: street.place, streets: [] };
    group.streets.push(street);
    groups.set(naming.identifier, group);
  }

  return [...groups.values()].map(({ naming, place, streets }) => {
    const middle = (axis: keyof Coordinates) =>
      streets.reduce((sum, { centre }) => sum + centre[axis], 0) / streets.length;
    const centre = { latitude: middle('latitude'), longitude: middle('longitude') };
    const radiusKm = 0.25 + 1.15 * Math.max(...streets.map((street) => distanceKm(street.centre, centre)));
    const outline = drawOutline(naming.identifier, centre, radiusKm);
    return { ...naming, centre, radiusKm, outline, streets: new Set(streets), place };
  });
}

function within(place: Place, geoType: Area['geoType'], name: string, subLabel: string): Naming {
  return {
    identifier: `${place.identifier}/${slugOf(name)}`,
    geoType,
    name,
    label: `${name}, ${place.postTown}`,
    subLabel,
  };
}

function standalone(geoType: Area['geoType'], name: string, subLabel: string | null): Naming {
  return { identifier: slugOf(name), geoType, name, label: name, subLabel };
}

const outcodeOf = ({ neighbourhood, place }: Street) =>
  standalone('outcode', neighbourhood.outcode, place.postTown);
const postcodeOf = ({ name, postcode, place }: Street) =>
  standalone('postcode', postcode, `${name}, ${place.postTown}`);

// The homes of the sample postcode stand among those of another street, and are too few for figures of their own.
const AROUND_THE_SAMPLE = [SAMPLE_STREET, STREET_OF_THE_SAMPLE];
const DISTRICT_OF_THE_SAMPLE = [
  SAMPLE_STREET,
  ...STREETS.filter(
    ({ neighbourhood }) => neighbourhood.outcode === STREET_OF_THE_SAMPLE.neighbourhood.outcode,
  ),
];

/** In the order in which suggestions are offered; where two share a name, the first has it. */
const AREAS: readonly Area[] = [
  ...gatherStreets(({ place }) => (place.kind === 'district' ? standalone('city', 'London', null) : null)),
  ...PLACES.map(areaOfPlace),
  ...gatherStreets(({ place: { county, postTown, region } }) =>
    county === postTown ? null : standalone('county', county, region),
  ),
  ...gatherStreets(({ place, neighbourhood: { name, outcode } }) =>
    name === place.name ? null : within(place, 'neighbourhood', name, outcode),
  ),
  ...gatherStreets(outcodeOf),
  ...gatherStreets(({ place, name, neighbourhood }) => within(place, 'street', name, neighbourhood.outcode)),
  ...gatherStreets(postcodeOf),
  ...gatherStreets(() => outcodeOf(SAMPLE_STREET), DISTRICT_OF_THE_SAMPLE),
  ...gatherStreets(() => postcodeOf(SAMPLE_STREET), AROUND_THE_SAMPLE),
];

const areasByKey = new Map(
  AREAS.toReversed().flatMap((area) =>
    [area.identifier, area.label, area.name, `${area.name} ${area.place.county}`].map(
      (text) => [keyOf(text), area] as const,
    ),
  ),
);

/** By identifier, label, name or postcode, however spelled. A postcode we lack gives its outcode. */
export function findArea(text: string): Area | undefined {
  const key = keyOf(text);
  return areasByKey.get(key) ?? areasByKey.get(FULL_POSTCODE.exec(key)?.[1] ?? '');
}

const labelEndings = AREAS.map((area) => ({
  area,
  endings: wordsOf(area.name).map((_, index) => wordsOf(area.label).slice(index).join('')),
}));

/** Areas whose name begins with the text, then those in which a later word does. */
export function suggestAreas(text: string): Area[] {
  const key = keyOf(text);
  if (!key) return [];
  const matches = labelEndings.filter(({ endings }) => endings.some((ending) => ending.startsWith(key)));
  const first = matches.filter(({ endings }) => endings[0]?.startsWith(key));
  return [...new Set([...first, ...matches])].slice(0, MOST_SUGGESTIONS).map(({ area }) => area);
}

/** For text that somebody typed and may not have finished. */
export function guessArea(text: string): Area | undefined {
  return findArea(text) ?? (keyOf(text).length >= SHORTEST_GUESS ? suggestAreas(text)[0] : undefined);
}
