export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/** A picture's scale, and how far its middle lies from the middle of its frame. */
export type Zoom = Point & { scale: number };

export const AT_REST: Zoom = { scale: 1, x: 0, y: 0 };

const FLICK_SPEED = 400;

export function clamp(value: number, least: number, most: number): number {
  'worklet';
  return Math.min(most, Math.max(least, value));
}

/** How far a picture may move each way before one of its edges would come into the frame. */
export function getReach(frame: Size, aspectRatio: number | undefined, scale: number): Point {
  'worklet';
  const width = aspectRatio ? Math.min(frame.width, frame.height * aspectRatio) : frame.width;
  const height = aspectRatio ? width / aspectRatio : frame.height;
  return {
    x: Math.max(0, (width * scale - frame.width) / 2),
    y: Math.max(0, (height * scale - frame.height) / 2),
  };
}

/** Changes the scale so that what lies under `focus`, a point of the frame, stays there. */
export function zoomAround(zoom: Zoom, scale: number, focus: Point, frame: Size): Zoom {
  'worklet';
  const growth = scale / zoom.scale;
  const x = focus.x - frame.width / 2;
  const y = focus.y - frame.height / 2;
  return { scale, x: x - (x - zoom.x) * growth, y: y - (y - zoom.y) * growth };
}

/** How many pages a released drag turns: a flick goes its own way, a slow drag has to cover a third. */
export function getTurn(distance: number, speed: number, pageWidth: number): number {
  'worklet';
  if (Math.abs(speed) > FLICK_SPEED) return speed * distance > 0 ? -Math.sign(speed) : 0;
  return Math.abs(distance) > pageWidth / 3 ? -Math.sign(distance) : 0;
}
