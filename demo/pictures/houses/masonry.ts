/*
 * Draws the solid parts of a house: walls, roofs, gables, chimneys, corner stones and pipes, along
 * with the shared way of painting a material and a shadow. Heights go in as positive numbers and
 * are turned into negative y, while `eaves` and `top` are already y positions and so are negative
 * above ground. `surface` and `castShadow` carry the lighting, and the larger parts are layered
 * from them. Nothing here draws random numbers, so the same arguments give the same markup.
 */
import { at, block, d, join, line, rect, shape, times } from '../../svg';
import { darker, INK, lighter, SHADOW, WHITE } from '../colour';
import { paint } from '../paint';
import type { Finish, Material } from './finish';

export const DRESSED_STONE = '#efe5d0';

/**
 * Paints one outline up to three times: flat colour, texture if the material has one, then
 * sunlight. The light must come last to fall over the texture. A material with just a colour is
 * allowed.
 */
export function surface(outline: string, { colour, texture }: Material): string {
  return join(
    shape(outline, colour),
    !!texture && shape(outline, paint(texture)),
    shape(outline, paint('sun')),
  );
}

export function castShadow(outline: string): string {
  return shape(outline, SHADOW, { opacity: 0.24 });
}

/**
 * Stands on y = 0 and rises to `-height`, with a darker strip along the lowest 12.
 */
export function wall(x: number, width: number, height: number, material: Material): string {
  return (
    surface(block(x, -height, width, height), material) + rect(x, -12, width, 12, SHADOW, { opacity: 0.16 })
  );
}

/** A roof seen from its eaves. `hip` is how far the ridge stops short of each end. */
export function roof(x: number, width: number, eaves: number, rise: number, hip: number, material: Material) {
  // The slopes start 10 outside the wall, so a `hip` of 0 still leans in a little. A width of 464
  // with a `hip` of 110 leaves a ridge of 244; `hip` must stay under half the width. The shadow
  // lies on the wall below the eaves, so the wall has to be drawn before the roof.
  return join(
    castShadow(block(x, eaves, width, 13)),
    surface(d`M${x - 10} ${eaves}l${hip + 10} ${-rise}h${width - hip * 2}l${hip + 10} ${rise}z`, material),
    line(d`M${x + hip} ${eaves - rise}h${width - hip * 2}`, darker(material.colour, 0.25), 4),
    rect(x - 8, eaves, width + 16, 5, WHITE),
    rect(x - 12, eaves - 2, width + 24, 3.5, INK, { rx: 1.5 }),
  );
}

/** A gable that faces the street, with its bargeboards. */
export function gable(
  middle: number,
  width: number,
  eaves: number,
  rise: number,
  face: Material,
  finish: Finish,
) {
  const half = width / 2;
  // Boards run 10 past the wall at the same slope, so their ends drop in proportion. A width of
  // 130 and a rise of 60 give 10 * 60 / 65, about 9.2.
  const overhang = (10 * rise) / half;
  const verge = (drop: number) =>
    d`M${middle - half - 10} ${eaves + overhang + drop}L${middle} ${eaves - rise + drop}L${middle + half + 10} ${eaves + overhang + drop}`;
  // The first shadow falls to the right on the roof behind, so it precedes the face. The second
  // lies on the face under the boards. The face begins 1 below the eaves to overlap the wall.
  return join(
    castShadow(d`M${middle} ${eaves - rise * 0.8}L${middle + half + 30} ${eaves}H${middle}z`),
    surface(d`M${middle - half} ${eaves + 1}l${half} ${-rise}l${half} ${rise}z`, face),
    castShadow(
      d`M${middle - half} ${eaves}l${half} ${-rise}l${half} ${rise}v13l${-half} ${8 - rise}l${-half} ${rise}z`,
    ),
    line(verge(-4), darker(finish.roof.colour, 0.2), 7),
    line(verge(1), finish.frame, 5.5),
  );
}

export function halfTimbering(middle: number, width: number, eaves: number, rise: number): string {
  // Studs shorten with the slope and stop 7 below it. For a rise of 60 the middle one is 53 tall,
  // and those at 0.6 are 60 * 0.4 - 7 = 17.
  const studs = [-0.6, -0.3, 0, 0.3, 0.6].map(
    (share) => d`M${middle + (share * width) / 2} ${eaves}v${7 - rise * (1 - Math.abs(share))}`,
  );
  return line([studs, d`M${middle - width / 2 + 4} ${eaves}h${width - 8}`], '#3a302d', 4.5);
}

export function chimney(x: number, top: number, height: number, pots: number, material: Material): string {
  // Width follows from the pots: 4 give 58, with 6.5 to spare at either end. `top` is the top of
  // the stack, and the pots stand 16 above it.
  const width = pots * 12 + 10;
  return at(
    x - width / 2,
    top,
    1,
    shape(
      times(pots, (index) => d`M${6.5 + index * 12} 0l1-13h-1v-3h9v3h-1l1 13z`),
      '#c9784f',
    ),
    surface(block(0, 0, width, height), material),
    castShadow(block(width - 8, 0, 8, height) + block(0, 10, width - 8, 4)),
    rect(-3, 4, width + 6, 6, lighter(material.colour, 0.14)),
  );
}

export function quoins(left: number, right: number, height: number): string {
  // Long and short stones alternate at both corners, with 1.5 of joint between courses. A part
  // course is dropped: a height of 200 gives 11 courses, ending just below 187.
  const stones = times(Math.floor(height / 17), (course) => {
    const width = course % 2 ? 12 : 20;
    return block(left, -17 * course - 16, width, 15.5) + block(right - width, -17 * course - 16, width, 15.5);
  });
  return shape(stones, DRESSED_STONE, { opacity: 0.9 });
}

export function drainpipe(x: number, height: number): string {
  return castShadow(block(x + 2, -height, 5, height)) + line(d`M${x} 0v${-height}`, '#363a42', 3);
}
