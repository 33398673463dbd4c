/**
 * Holds the colours of the three map styles and the rule that spreads things over a list of
 * colours. Drawing code receives one Palette and asks isAerial, not the style's name, when an
 * aerial map needs different content.
 */
export type MapKind = 'light' | 'dark' | 'satellite';

const LIGHT = {
  water: '#a9d5f0',
  land: '#e4eed7',
  fields: ['#e6efd9', '#e2edd5', '#e8f0da'],
  hedgerow: '#d8e6c9',
  wood: '#d5e8c6',
  park: '#cbe7bc',
  tree: '#bcdeac',
  town: '#efece5',
  roofs: ['#e2ddd3'],
  roofEdge: '#d8d3c8',
  street: '#ffffff',
  kerb: '#e0dcd3',
  trunk: '#fde7a9',
  trunkEdge: '#ecce85',
  townName: '#39414d',
  areaName: '#757c88',
  parkName: '#4d8351',
  halo: '#ffffff',
  isAerial: false,
};

/**
 * Taken from LIGHT, so a colour added there must be added to the other styles before they compile.
 * Lists may differ in length: light has one roof colour, satellite three.
 */
export type Palette = typeof LIGHT;

export const PALETTES: Record<MapKind, Palette> = {
  light: LIGHT,
  dark: {
    water: '#12263e',
    land: '#202d2f',
    fields: ['#212e30', '#1f2c2d', '#233032'],
    hedgerow: '#1d292a',
    wood: '#1e3530',
    park: '#213b33',
    tree: '#26453a',
    town: '#272c36',
    roofs: ['#303643'],
    roofEdge: '#363d4b',
    street: '#3c4453',
    kerb: '#232731',
    trunk: '#666a72',
    trunkEdge: '#232731',
    townName: '#e1e6ee',
    areaName: '#a0a9b8',
    parkName: '#82b596',
    halo: '#1b2028',
    isAerial: false,
  },
  satellite: {
    water: '#1d4257',
    land: '#566f3f',
    fields: ['#5d7742', '#4f6a3b', '#6c7f48', '#85865a', '#587040', '#72774d'],
    hedgerow: '#38502f',
    wood: '#334e30',
    park: '#55773f',
    tree: '#29432a',
    town: '#4f5d47',
    roofs: ['#927a6a', '#7d8087', '#a39a8c'],
    roofEdge: '#31372f',
    street: '#858580',
    kerb: '#4a5046',
    trunk: '#b9b096',
    trunkEdge: '#55574c',
    townName: '#ffffff',
    areaName: '#f2f2ec',
    parkName: '#d9efc8',
    halo: '#1f281f',
    isAerial: true,
  },
};

/** Shares things out among colours by their seeds, so that each colour needs only one path. */
export function byColour<T extends { seed: number }>(colours: string[], items: T[]): [string, T[]][] {
  // With six colours a seed of 10 goes to the fifth, as 10 % 6 is 4. Seeds must be whole and not
  // negative, or they match no turn and the item vanishes. A colour without items still returns,
  // with an empty list.
  return colours.map((colour, turn) => [colour, items.filter(({ seed }) => seed % colours.length === turn)]);
}
