/**
 * Turns a description of a picture into a file name and back, so the name alone carries everything
 * needed to draw it. The name functions write the parts with underscores between them, and
 * `parsePictureName` tries a strict pattern for each kind and returns a tagged object or null. The
 * two directions must change together. Scene and style words may hold lower-case letters and
 * hyphens but no underscore, or their names would no longer parse.
 */
export const SCENES = [
  'front',
  'living-room',
  'kitchen',
  'bedroom',
  'bathroom',
  'garden',
  'dining-room',
  'land',
] as const;
export const HOUSE_STYLES = [
  'terrace',
  'semi',
  'detached',
  'flats',
  'cottage',
  'new-build',
  'bungalow',
] as const;

export const FLOOR_NAMES = ['Ground floor', 'First floor', 'Second floor'];

/**
 * Derived from the list, so a new entry widens the type and is accepted by the parser at once.
 */
export type Scene = (typeof SCENES)[number];
export type HouseStyle = (typeof HOUSE_STYLES)[number];

export type Photo = { scene: Scene; style: HouseStyle; seed: number };
/** `floor` is 0 for the ground floor, 1 or 2. A home of one storey has all its rooms on that floor. */
export type FloorPlan = { bedrooms: number; floor: number; seed: number; isOneStorey?: boolean };
export type Logo = { agent: string; seed: number };
/** `rating` is a letter from A to G. */
export type EnergyChart = { rating: string };

type Picture =
  | ({ kind: 'photo' } & Photo)
  | ({ kind: 'floor-plan' } & FloorPlan)
  | ({ kind: 'logo' } & Logo)
  | ({ kind: 'energy-chart' } & EnergyChart);

/**
 * Zero, or up to 16 digits without a leading zero, so a seed has one spelling: 0 and 42 match, 07
 * does not.
 */
const SEED = '(0|[1-9]\\d{0,15})';
const PHOTO_NAME = new RegExp(`^([a-z-]+)_([a-z-]+)_${SEED}\\.jpg$`);
/**
 * Bedrooms run from 0 to 99 without a leading zero, and the floor is 0, 1 or 2. The optional
 * '_whole' marks a home of one storey.
 */
const FLOOR_PLAN_NAME = new RegExp(`^plan_([1-9]?\\d)_([012])_${SEED}(_whole)?\\.png$`);
/**
 * The encoded agent may itself contain underscores and hyphens; the match still ends correctly
 * because the seed is the digits after the last underscore. One byte encodes to two characters, so
 * an empty agent never parses, and 200 characters hold at most 150 bytes.
 */
const LOGO_NAME = new RegExp(`^logo_([\\w-]{2,200})_${SEED}\\.png$`);
const ENERGY_CHART_NAME = /^epc_([A-G])\.png$/;

export function photoName({ scene, style, seed }: Photo): string {
  return `${scene}_${style}_${seed}.jpg`;
}

export function floorPlanName({ bedrooms, floor, seed, isOneStorey }: FloorPlan): string {
  return `plan_${bedrooms}_${floor}_${seed}${isOneStorey ? '_whole' : ''}.png`;
}

export function logoName({ agent, seed }: Logo): string {
  // base64url has no slash and no padding, so whatever the agent's name holds, the result fits in
  // a file name.
  return `logo_${Buffer.from(agent).toString('base64url')}_${seed}.png`;
}

export const energyChartName = ({ rating }: EnergyChart) => `epc_${rating}.png`;

function parsePhoto(name: string): Picture | null {
  // When the pattern fails, the empty array leaves these undefined, the lookups below find nothing
  // and the result is null. Well-formed but unknown words end the same way.
  const [, sceneText, styleText, seed] = PHOTO_NAME.exec(name) ?? [];
  const scene = SCENES.find((known) => known === sceneText);
  const style = HOUSE_STYLES.find((known) => known === styleText);
  return scene && style ? { kind: 'photo', scene, style, seed: Number(seed) } : null;
}

function parseFloorPlan(name: string): Picture | null {
  const [, bedrooms, floor, seed, whole] = FLOOR_PLAN_NAME.exec(name) ?? [];
  // This is the matched text, not a number, so a seed of '0' is truthy and passes.
  if (!seed) return null;
  return {
    kind: 'floor-plan',
    bedrooms: Number(bedrooms),
    floor: Number(floor),
    seed: Number(seed),
    isOneStorey: !!whole,
  };
}

function parseLogo(name: string): Picture | null {
  const [, encoded, seed] = LOGO_NAME.exec(name) ?? [];
  if (!encoded) return null;
  // Different texts can decode to one agent: 'YWI' and 'YWJ' both give 'ab', which encodes to
  // 'YWI', so comparing the names below refuses the second. Control and other invisible characters
  // are refused as well.
  const logo = { agent: Buffer.from(encoded, 'base64url').toString(), seed: Number(seed) };
  // Decoding forgives rubbish, so only a name that we would have written ourselves counts.
  return logoName(logo) === name && !/\p{C}/u.test(logo.agent) ? { kind: 'logo', ...logo } : null;
}

function parseEnergyChart(name: string): Picture | null {
  const [, rating] = ENERGY_CHART_NAME.exec(name) ?? [];
  return rating ? { kind: 'energy-chart', rating } : null;
}

/** What a name asks for, or null when none of the functions above gives that name. */
export function parsePictureName(name: string): Picture | null {
  // The order does not affect the result: photos alone end in .jpg, and the other kinds start with
  // different prefixes.
  return parsePhoto(name) ?? parseFloorPlan(name) ?? parseLogo(name) ?? parseEnergyChart(name);
}
