import { createRandom } from '../../random';
import { isoDate, monthsAgo } from '../../world/clock';
import { percentageChange } from './estimates';

const MONTHS = 37;
/** Spring is the keenest season, and December the quietest. From January on. */
const SEASONS = [1.05, 1.12, 1.2, 1.18, 1.1, 1.02, 0.96, 0.88, 1.02, 0.97, 0.85, 0.68];
const SEARCHES_A_MONTH = 1400;
const SAVES_A_MONTH = 45;

type Node = { date: string; count: number; similarListingsCount: number };

/** Newest first: it wanders back in time from the homes that are on the market now. */
function similarCounts(seed: string, today: number): number[] {
  const random = createRandom(`${seed}/similar`);
  let count = today;
  return Array.from({ length: MONTHS }, (_, age) => {
    if (age > 0)
      count = Math.max(1, count + random.pick(count > today + 4 ? [-2, -1] : [-2, -1, 0, 1, 1, 2]));
    return count;
  });
}

/** Newest first, from last month back. */
function history(seed: string, level: number, similar: number[]): Node[] {
  const random = createRandom(seed);
  const yearlyGrowth = random.between(0.95, 1.2);
  return similar.map((similarListingsCount, age) => {
    const month = monthsAgo(age + 1);
    const usual = (level * (SEASONS[month.getUTCMonth()] ?? 1)) / yearlyGrowth ** (age / 12);
    return {
      date: `${isoDate(month).slice(0, 7)}-01`,
      count: Math.max(1, Math.round(usual * random.between(0.88, 1.12))),
      similarListingsCount,
    };
  });
}

/** Oldest first, and always ending with last month. */
const every = (months: number, points: number, nodes: Node[]) =>
  nodes
    .filter((_, age) => age % months === 0)
    .slice(0, points)
    .reverse();

const monthlyChange = ([latest, before]: Node[]) => percentageChange(before?.count ?? 1, latest?.count ?? 1);

/** Six months, a year and three years of demand for one price band. */
export function presentDemandHistory(seed: string, keenness: number, similarListings: number) {
  const similar = similarCounts(seed, similarListings);
  const views = history(`${seed}/views`, SEARCHES_A_MONTH * keenness, similar);
  const saves = history(`${seed}/saves`, SAVES_A_MONTH * keenness, similar);

  return {
    past30DayImpressionsPerListings: views[0]?.count ?? 0,
    impressionsMonthlyPercentageChange: monthlyChange(views),
    savesMonthlyPercentageChange: monthlyChange(saves),
    similarListingsMonthlyChange: similarListings - (similar[1] ?? 0),
    impressionsMonthly: every(1, 6, views),
    impressionsTwoMonthly: every(2, 7, views),
    impressionsSixMonthly: every(6, 7, views),
    savesMonthly: every(1, 6, saves),
    savesTwoMonthly: every(2, 7, saves),
    savesSixMonthly: every(6, 7, saves),
  };
}
