/*
 * Turns a picture's name into SVG text. The parsed name decides which drawing module does the
 * work, and a name that doesn't parse is handed to the partner pictures, whose answer is final.
 * Photos get their variety from a random source seeded with the parts of the name.
 */
import { createRandom, type Random } from '../random';
import { at, svgDocument } from '../svg';
import { drawEnergyChart } from './energy-chart';
import { drawFloorPlan } from './floor-plans/draw-floor-plan';
import { drawLogo } from './logo';
import { front } from './outdoors/front';
import { garden } from './outdoors/garden';
import { land } from './outdoors/land';
import { drawPartnerPicture } from './partners';
import { parsePictureName, type HouseStyle, type Photo, type Scene } from './picture-name';
import { bathroom } from './rooms/bathroom';
import { bedroom } from './rooms/bedroom';
import { diningRoom } from './rooms/dining-room';
import { kitchen } from './rooms/kitchen';
import { livingRoom } from './rooms/living-room';

const [WIDTH, HEIGHT] = [900, 600];

const SCENE_DRAWINGS: Record<Scene, (random: Random, style: HouseStyle) => string> = {
  front,
  'living-room': livingRoom,
  kitchen,
  bedroom,
  bathroom,
  garden,
  'dining-room': diningRoom,
  land,
};

function drawPhoto({ scene, style, seed }: Photo, width: number, height: number): string {
  // The scene draws its numbers before the choice to mirror it. Swapping the two steps would
  // change the existing pictures.
  const random = createRandom(`photo/${scene}/${style}/${seed}`);
  const drawing = SCENE_DRAWINGS[scene](random, style);
  // A mirrored drawing runs leftwards from its origin, so it is first moved by the full 900 to
  // stay within the frame.
  return svgDocument(
    width,
    height,
    `0 0 ${WIDTH} ${HEIGHT}`,
    random.chance(0.5) ? at(WIDTH, 0, -1, drawing) : drawing,
  );
}

/** The SVG text of a named picture, or null for an unknown name. Without a height it is 3:2, a logo 2:1. */
export function drawPicture(name: string, width = WIDTH, height?: number): string | null {
  const picture = parsePictureName(name);
  if (!picture) return drawPartnerPicture(name);
  // Logos leave before the 3:2 height is worked out: a width of 450 gives them 225, and the other
  // kinds 300.
  if (picture.kind === 'logo') return drawLogo(picture, width, height ?? width / 2);
  const frameHeight = height ?? (width * HEIGHT) / WIDTH;
  if (picture.kind === 'energy-chart') return drawEnergyChart(picture, width, frameHeight);
  return picture.kind === 'photo'
    ? drawPhoto(picture, width, frameHeight)
    : drawFloorPlan(picture, width, frameHeight);
}
