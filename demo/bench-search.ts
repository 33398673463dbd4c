// Times listing searches over HTTP, with the app's own query: `npm run bench:search`.
import { print } from 'graphql';

import { SEARCH_LISTINGS_QUERY } from '@/graphql';

import { createRandom } from './random';
import { ROUTES } from './routes';
import { startServer } from './server';

const SEARCHES = 1000;
const PLACES = ['oxford', 'oxford', 'bristol', 'cambridge', 'manchester', 'woodstock', 'london/islington'];
const FILTERS = [
  '',
  'beds_min=2',
  'price_max=600000',
  'property_sub_type=flats',
  'radius=10',
  'keywords=garden',
];
const ORDERS = ['recommended', 'newest_listings', 'lowest_price', 'highest_price'];

const query = print(SEARCH_LISTINGS_QUERY);
const random = createRandom('bench');

async function timeSearch(port: number): Promise<number> {
  const section = random.chance(0.8) ? 'for-sale' : 'to-rent';
  const path = `/${section}/property/${random.pick(PLACES)}/?results_sort=${random.pick(ORDERS)}&${random.pick(FILTERS)}`;
  const body = JSON.stringify({ query, variables: { input: { path } } });

  const start = performance.now();
  const response = await fetch(`http://127.0.0.1:${port}/graphql`, { method: 'POST', body });
  const answer = await response.json();
  if (!response.ok || answer.errors) throw new Error(`${path} failed: ${JSON.stringify(answer)}`);
  return performance.now() - start;
}

async function main() {
  const server = await startServer({ routes: ROUTES, host: '127.0.0.1', port: 0, appDirectory: 'dist' });
  const times: number[] = [];
  while (times.length < SEARCHES) times.push(await timeSearch(server.port));
  await server.close();

  times.sort((a, b) => a - b);
  const percentile = (share: number) => `${times[Math.ceil(SEARCHES * share) - 1]?.toFixed(1)} ms`;
  console.log(`${SEARCHES} searches: median ${percentile(0.5)}, 95th percentile ${percentile(0.95)}`);
}

void main();
