import { HttpError } from '../../server';
import type { Coordinates } from '../../world/geometry';

export function readNumber(name: string, text: string | undefined, min: number, max: number): number {
  const value = text?.trim() ? Number(text) : NaN;
  if (value >= min && value <= max) return value;
  throw new HttpError(400, `The ${name} must be a number from ${min} to ${max}.`);
}

export function readWholeNumber(name: string, text: string | undefined, min: number, max: number): number {
  const value = readNumber(name, text, min, max);
  if (!Number.isInteger(value)) throw new HttpError(400, `The ${name} must be a whole number.`);
  return value;
}

/** From "51.75,-1.25". */
export function readPosition(text: string | null): Coordinates {
  const [latitude, longitude] = text?.split(',') ?? [];
  return {
    latitude: readNumber('latitude', latitude, -90, 90),
    longitude: readNumber('longitude', longitude, -180, 180),
  };
}
