import { formatPrice } from '@/utils/format';

import type { FilterOption } from './types';

/** Among bedrooms "0" is a real bound, and not "no choice" as it is among prices. */
export const STUDIO = '0';

/** The same rows for both ends of a range, each led by its own row for "no bound". */
function rangeTables(noBound: string, rows: FilterOption[]) {
  return {
    min: [{ label: 'No min', value: noBound }, ...rows],
    max: [{ label: 'No max', value: noBound }, ...rows],
  };
}

/** Climbs from 0 (left out), each stretch in its own steps. */
function ladder(stretches: { upTo: number; step: number }[]): number[] {
  const rungs: number[] = [];
  let rung = 0;
  for (const { upTo, step } of stretches) {
    while (rung < upTo) {
      rung += step;
      rungs.push(rung);
    }
  }
  return rungs;
}

const rows = (rungs: number[], toLabel: (rung: number) => string): FilterOption[] =>
  rungs.map((rung) => ({ label: toLabel(rung), value: String(rung) }));

const ROOM_COUNTS = rows(ladder([{ upTo: 10, step: 1 }]), (count) => (count === 10 ? '10+' : String(count)));

const SALE_LADDER = ladder([
  { upTo: 120_000, step: 10_000 },
  { upTo: 130_000, step: 5_000 },
  { upTo: 250_000, step: 10_000 },
  { upTo: 500_000, step: 25_000 },
  { upTo: 1_000_000, step: 50_000 },
  { upTo: 2_500_000, step: 100_000 },
  { upTo: 5_000_000, step: 250_000 },
  { upTo: 10_000_000, step: 500_000 },
  { upTo: 15_000_000, step: 2_500_000 },
]);

const RENT_LADDER = ladder([
  { upTo: 1_000, step: 100 },
  { upTo: 5_000, step: 250 },
  { upTo: 10_000, step: 500 },
  { upTo: 20_000, step: 2_500 },
  { upTo: 25_000, step: 5_000 },
]);

export const formatRent = (rent: number) => `${formatPrice(rent)} pcm`;

export const BEDROOMS = rangeTables('', [{ label: 'Studio', value: STUDIO }, ...ROOM_COUNTS]);
export const BATHROOMS = rangeTables('', ROOM_COUNTS);
export const SALE_PRICES = rangeTables('0', rows(SALE_LADDER, formatPrice));
export const MONTHLY_RENTS = rangeTables('0', rows(RENT_LADDER, formatRent));
