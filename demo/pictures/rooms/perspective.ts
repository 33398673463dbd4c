import { at, d, ellipse, join, line, rect, shape, type Markup } from '../../svg';
import { darker, lighter } from '../colour';
import { paint } from '../paint';

/** Centimetres: `x` from the middle of the far wall, `y` up from the floor, `z` from that wall towards us. */
type Spot = [x: number, y: number, z: number];
type Size = [width: number, height: number, depth: number];

export const HALF_WIDTH = 230;
export const CEILING = 262;

const EYE = { x: 55, y: 128, z: 520 };
const FOCAL_LENGTH = 770;
const VANISHING_POINT = { x: 596, y: 258 };

const scaleAt = (z: number) => FOCAL_LENGTH / (EYE.z - z);

function project([x, y, z]: Spot): [number, number] {
  return [VANISHING_POINT.x + (x - EYE.x) * scaleAt(z), VANISHING_POINT.y - (y - EYE.y) * scaleAt(z)];
}

/** The path data of a line through the spots. */
export function through(...spots: Spot[]): string {
  return join(spots.map(project).map(([x, y], index) => (index ? d`L${x} ${y}` : d`M${x} ${y}`)));
}

/** A level rectangle, from its far left corner. */
export function level([x, y, z]: Spot, width: number, depth: number): string {
  return `${through([x, y, z], [x + width, y, z], [x + width, y, z + depth], [x, y, z + depth])}z`;
}

/** A rectangle parallel to the side walls, from its far lower corner. */
export function sideways([x, y, z]: Spot, height: number, depth: number): string {
  return `${through([x, y, z], [x, y + height, z], [x, y + height, z + depth], [x, y, z + depth])}z`;
}

/** Stands a flat drawing, made in centimetres around its foot, at a spot. */
export function standing(spot: Spot, ...drawing: Markup[]): string {
  return at(...project(spot), scaleAt(spot[2]), drawing);
}

/** A box from its far lower left corner. `softness` rounds it like upholstery. */
export function box([x, y, z]: Spot, [width, height, depth]: Size, colour: string, softness = 0): string {
  const face = (outline: string, fill: string) =>
    shape(outline, fill, softness ? { stroke: fill, 'stroke-width': softness } : {});
  const [left, top] = project([x, y + height, z + depth]);
  const scale = scaleAt(z + depth);
  const front = (fill: string) =>
    rect(
      left - softness / 2,
      top - softness / 4,
      width * scale + softness,
      height * scale + softness * 0.75,
      fill,
      { rx: softness || undefined },
    );
  return join(
    x + width < EYE.x && face(sideways([x + width, y, z], height, depth), darker(colour, 0.22)),
    x > EYE.x && face(sideways([x, y, z], height, depth), lighter(colour, 0.08)),
    y + height < EYE.y && face(level([x, y + height, z], width, depth), lighter(colour, 0.17)),
    front(colour),
    height > 12 && front(paint('across')),
  );
}

/** A round top, such as a table's, by its centre. */
export function disc(spot: Spot, radius: number, fill: string): string {
  const [x, y] = project(spot);
  const across = radius * scaleAt(spot[2]);
  return ellipse(x, y, across, (across * Math.abs(EYE.y - spot[1])) / (EYE.z - spot[2]), fill);
}

/** The soft shade under a piece of furniture, which falls away from the window. */
export function floorShade(x: number, z: number, width: number, depth: number): string {
  return join(
    [0, 7, 15].map((spread) =>
      shape(level([x - spread / 3, 0, z], width + spread * 1.8, depth + spread * 0.7), '#1d2138', {
        opacity: 0.12,
      }),
    ),
  );
}

export function legs([x, , z]: Spot, [width, height, depth]: Size, colour: string, thickness = 6): string {
  const leg = (legX: number, legZ: number) => through([legX, 0, legZ], [legX, height, legZ]);
  return join(
    line([leg(x, z), leg(x + width, z)], darker(colour, 0.25), thickness * 0.85),
    line([leg(x, z + depth), leg(x + width, z + depth)], colour, thickness),
  );
}
