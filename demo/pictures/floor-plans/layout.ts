/*
 * Decides which rooms a storey has and where they lie. A list of wanted rooms with relative shares
 * is dealt into two rows, the rows are shuffled, and the shares are then turned into widths that
 * fill the house. The random source is seeded by the plan's seed alone, not by the floor.
 */
import { createRandom } from '../../random';
import { times } from '../../svg';
import type { FloorPlan } from '../picture-name';

export type Use = 'living' | 'kitchen' | 'dining' | 'bedroom' | 'bathroom' | 'study';

/** Centimetres. Rooms lie in two rows, above and below the hall. */
export type PlanRoom = {
  name: string;
  use: Use;
  x: number;
  width: number;
  depth: number;
  row: 'upper' | 'lower';
};
export type Layout = { width: number; upperDepth: number; lowerDepth: number; rooms: PlanRoom[] };

export const HALL_DEPTH = 130;

const MOST_BEDROOMS = 8;

/**
 * The share is relative: it sets a room's part of its row and, through the sum for the bedroom
 * floor, the width of the house.
 */
type Wanted = [name: string, use: Use, share: number];

const LIVING: Wanted = ['Living room', 'living', 5];
const KITCHEN: Wanted = ['Kitchen', 'kitchen', 4];
const STUDY: Wanted = ['Study', 'study', 2.8];
const BATHROOM: Wanted = ['Bathroom', 'bathroom', 2.5];

const bedroom = (number: number): Wanted => [`Bedroom ${number}`, 'bedroom', number === 1 ? 4.6 : 3.7];

function roomsOn({ floor, bedrooms, isOneStorey }: FloorPlan): Wanted[] {
  const sleeping = times(Math.min(bedrooms, MOST_BEDROOMS), (index) => bedroom(index + 1));
  if (isOneStorey)
    return bedrooms === 0
      ? [['Studio', 'living', 6], KITCHEN, BATHROOM]
      : [LIVING, KITCHEN, ...sleeping, BATHROOM];
  if (floor === 0)
    return [
      LIVING,
      KITCHEN,
      ['Dining room', 'dining', 3.8],
      bedrooms > 2 ? STUDY : ['Utility', 'kitchen', 2.4],
    ];
  if (floor === 2) return [['Loft room', 'living', 5], STUDY, ['Bathroom', 'bathroom', 3]];
  // Reached by any floor other than 0 and 2. With more than three bedrooms a second bathroom
  // replaces the study.
  return [...sleeping, BATHROOM, bedrooms > 3 ? ['Bathroom', 'bathroom', 2.8] : STUDY];
}

const sharesOf = (rooms: Wanted[]) => rooms.reduce((sum, [, , share]) => sum + share, 0);

/** Deals each room to the row that is shorter so far. */
function inRows(rooms: Wanted[]): Record<PlanRoom['row'], Wanted[]> {
  const rows: Record<PlanRoom['row'], Wanted[]> = { upper: [], lower: [] };
  // A tie goes to the lower row. On the ground floor of a three-bedroom house, the living room (5)
  // goes below, the kitchen (4) and dining room (3.8) above, and the study (2.8) below, which
  // leaves both rows at 7.8.
  for (const room of rooms) rows[sharesOf(rows.lower) <= sharesOf(rows.upper) ? 'lower' : 'upper'].push(room);
  return rows;
}

export function layOut(plan: FloorPlan): Layout {
  // The outer walls follow from the floor with the bedrooms, so that the storeys of one house share them.
  const house = createRandom(`plan/${plan.seed}`);
  const width = Math.max(600, sharesOf(roomsOn({ ...plan, floor: 1 })) * house.int(42, 47));
  // The depths are drawn before the shuffles, which work on different rooms on different floors
  // and so could shift later numbers.
  const depths = { upper: house.int(30, 34) * 10, lower: house.int(33, 38) * 10 };
  const rows = inRows(roomsOn(plan));
  const rooms = (['lower', 'upper'] as const).flatMap((row) => {
    let right = 0;
    return house.shuffle(rows[row]).map(([name, use, share]): PlanRoom => {
      const x = right;
      // Shares of 5 and 2.8 in a house 800 wide give rooms of about 513 and 287, so the row ends
      // at the outer wall.
      right += (share / sharesOf(rows[row])) * width;
      return { name, use, x, width: right - x, depth: depths[row], row };
    });
  });
  return { width, upperDepth: depths.upper, lowerDepth: depths.lower, rooms };
}
