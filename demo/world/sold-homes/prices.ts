import { DAY_MS, NOW } from '../clock';

const YEARLY_GROWTH = 1.042;

/** What a home worth `value` today was worth then: steady growth, a slow cycle and the seasons. */
export function valueAt(value: number, date: Date): number {
  const years = (NOW.getTime() - date.getTime()) / (365.25 * DAY_MS);
  const swing = 0.025 * Math.sin(years * 1.3) + 0.004 * Math.sin(years * 2 * Math.PI);
  return (value * (1 + swing)) / YEARLY_GROWTH ** years;
}

const BASE_RENT = 450;
const RENT_PER_POUND = 0.0029;

export const monthlyRentFor = (value: number) => BASE_RENT + value * RENT_PER_POUND;
export const valueForRent = (rent: number) => Math.max(rent - BASE_RENT, BASE_RENT) / RENT_PER_POUND;
