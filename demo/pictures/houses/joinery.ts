/*
 * Draws the fittings of a house front: windows, bays, doors, porches, lanterns and garage doors.
 * Most functions take a middle line and draw around it, though `glazing` takes a top left corner
 * and `lantern` a point. `houseWindow` and `bay` build on `glazing`, so a change there reaches
 * nearly every window in the houses. Within a fitting, later shapes cover earlier ones, which is
 * why shadows and glass sit where they do in the lists.
 */
import { at, block, d, ellipse, join, line, rect, shape, times } from '../../svg';
import { BRASS, darker, INK, lighter, WHITE } from '../colour';
import { paint } from '../paint';
import type { Finish, Material } from './finish';
import { castShadow, DRESSED_STONE, surface } from './masonry';

type Panes = [columns: number, rows: number];

export function glazing(
  x: number,
  y: number,
  width: number,
  height: number,
  [columns, rows]: Panes,
  frame: string,
) {
  // Bars divide the opening evenly and leave out its edges, which the frame's stroke covers. A
  // width of 96 in 3 columns puts them 32 and 64 from the left; one column or row gives none.
  const bars = [
    times(columns - 1, (index) => d`M${x + ((index + 1) * width) / columns} ${y}v${height}`),
    times(rows - 1, (index) => d`M${x} ${y + ((index + 1) * height) / rows}h${width}`),
  ];
  // Curtains take 26% of the width at the top, capped at 16: 46 wide gives about 12, and 96 wide
  // gives 16. The curve brings them in to 0.4 of that at the foot.
  const drape = Math.min(width * 0.26, 16);
  const curtains = d`M${x} ${y}h${drape}q0 ${height * 0.5} ${-drape * 0.6} ${height}H${x}zM${x + width} ${y}h${-drape}q0 ${height * 0.5} ${drape * 0.6} ${height}H${x + width}z`;
  // Openings 30 wide or less get no curtains, which keeps the narrow side lights of a bay plain.
  // More than 8 panes get thinner bars, so a 3 by 4 sash does not fill up with frame.
  return join(
    rect(x, y, width, height, paint('glass'), { stroke: frame, 'stroke-width': 5 }),
    width > 30 && shape(curtains, WHITE, { opacity: 0.4 }),
    line(bars, frame, columns * rows > 8 ? 1.4 : 2.2),
    castShadow(d`M${x - 2.5} ${y - 2.5}h${width + 5}v6H${x + 1}V${y + height}h-3.5z`),
  );
}

/** A window with its lintel and sill, placed by the middle of its head. */
export function houseWindow(
  middle: number,
  y: number,
  width: number,
  height: number,
  panes: Panes,
  frame: string,
  lintel = DRESSED_STONE,
) {
  const x = middle - width / 2;
  // The sill goes on after its shadow, so that the shadow shows just below and to the right of it.
  // The stonework reaches 7 beyond the opening on both sides.
  return join(
    shape(d`M${x - 3} ${y - 2}l-4-10h${width + 14}l-4 10z`, lintel),
    glazing(x, y, width, height, panes, frame),
    castShadow(block(x - 3, y + height + 6, width + 13, 5)),
    rect(x - 7, y + height + 2, width + 14, 5, DRESSED_STONE),
  );
}

/** One storey of a three-sided bay, standing on `foot`. */
export function bay(
  middle: number,
  foot: number,
  width: number,
  height: number,
  apron: Material,
  panes: Panes,
) {
  // The front face takes 56% of the width and the slanted sides share the rest. A width of 132
  // gives `half` 66, `front` 36.96 and side lights 16.04 wide. `sideWidth` falls to zero near a
  // width of 59, and `glassHeight` at a height of 50, so a bay must be larger than both.
  const half = width / 2;
  const front = half * 0.56;
  const head = 16 - height;
  const glassHeight = height - 50;
  const sideWidth = half - front - 13;
  const ledge = (y: number) => d`M${-half - 3} ${y + 2}L${-front} ${y}H${front}L${half + 3} ${y + 2}`;
  // The pale frame runs 2 below the top of the apron and the lower ledge is drawn over that join.
  // Moving the ledges earlier would uncover it.
  return at(
    middle,
    foot,
    1,
    castShadow(d`M${half} ${-height}l18 16V0h-18z`),
    surface(block(-half, -30, width, 30), apron),
    rect(-half, -height, width, height - 28, '#f5eedf'),
    glazing(-front + 8, head, front * 2 - 16, glassHeight, panes, WHITE),
    [-half + 7, front + 6].map((x) => glazing(x, head + 1, sideWidth, glassHeight, [1, panes[1]], WHITE)),
    castShadow(block(front, -height, half - front, height) + block(-half, 4 - height, half + front, 4)),
    line(ledge(-29) + ledge(-height), WHITE, 6),
  );
}

/**
 * The sloping ends rise 19 to a flat top half as wide as the bay, and the foot overhangs by 5 on
 * both sides. `y` is the foot of the roof, so it goes at the head of the bay below.
 */
export function bayRoof(middle: number, y: number, width: number, material: Material): string {
  return surface(
    d`M${middle - width / 2 - 5} ${y}l${width * 0.25 + 5} -19h${width * 0.5}l${width * 0.25 + 5} 19z`,
    material,
  );
}

export function frontDoor(middle: number, colour: string, top: 'fanlight' | 'plain'): string {
  // Both kinds of surround frame the same 40 by 83 leaf. The arched one is 58 wide and reaches 119
  // high, the plain one 50 by 92, so whatever sits above a door must allow for the taller arch.
  return at(
    middle,
    0,
    1,
    top === 'fanlight'
      ? [
          shape('M-29 0v-90a29 29 0 0 1 58 0V0z', '#f5eedf'),
          shape('M-20-91a20 20 0 0 1 40 0z', paint('glass')),
          line('M0-91v-20M0-91l-14-14M0-91l14-14', WHITE, 1.5),
        ]
      : rect(-25, -92, 50, 92, '#f5eedf'),
    rect(-20, -87, 40, 83, colour),
    shape('M-14-79h11v32h-11zM3-79h11v32H3z', paint('glass')),
    shape('M-14-34h11v23h-11zM3-34h11v23H3z', darker(colour, 0.2), { stroke: lighter(colour, 0.2) }),
    shape('M-6-43H6v4H-6zM14-44h3v5h-3z', BRASS),
    castShadow('M-20-87h40v6h-35V-4h-5z'),
    shape('M-29-5h58v5h5v5h-68V0h5z', '#d9d2c3'),
  );
}

export function lantern(x: number, y: number): string {
  // The glow is painted first so that the lamp stays crisp on top of it.
  return at(
    x,
    y,
    1,
    ellipse(0, 0, 22, 22, paint('glow')),
    shape('M-4.5-5h9l-1.5 12h-6z', '#ffe9ae', { stroke: INK }),
    shape('M-6-5l6-6 6 6z', INK),
  );
}

export function porchCanopy(middle: number, finish: Finish): string {
  // The origin is at the foot of the canopy, 96 above the ground. Its top reaches about 128,
  // enough to cover the head of an arched door when drawn after it.
  return at(
    middle,
    -96,
    1,
    castShadow('M-34 0h76l8 20h-78z'),
    line('M-31 0v20l-7-20M31 0v20l7-20', WHITE, 3),
    shape('M-38 0L0-28 38 0z', darker(WHITE, 0.14), { stroke: WHITE, 'stroke-width': 4 }),
    line('M-45 1L0-32 45 1', finish.roof.colour, 6),
  );
}

export function portico(middle: number): string {
  // The columns stand from 29 to 44 either side of the middle, just clear of the 58 wide arched
  // surround. A wider door would run behind them.
  return at(
    middle,
    0,
    1,
    castShadow('M-40-120h84l16 16V0H44v-106h-84z'),
    shape(
      'M-44 0h15v-7h-2l-1-111h-9l-1 111h-2zM29 0h15v-7h-2l-1-111h-9l-1 111h-2zM-47-118h94v-12h4v-5H-51v5h4z',
      WHITE,
    ),
    line('M-47-129h94M-33-117V-7M40-117V-7', '#cfc7b8', 2),
  );
}

export function garageDoor(middle: number, colour: string): string {
  // Four lights of 15 at a step of 19.5 run from -37 to 36.5 about the middle, which leaves nearly
  // equal margins.
  return join(
    rect(middle - 44, -80, 88, 80, colour, { stroke: WHITE, 'stroke-width': 4 }),
    rect(middle - 42, -78, 84, 78, paint('boards')),
    shape(
      times(4, (index) => block(middle - 37 + index * 19.5, -70, 15, 12)),
      paint('glass'),
    ),
  );
}
