import { at, d, ellipse, line, rect, ROUND, shape, svgDocument, text, times, type Markup } from '../svg';

type Drawing = { width: number; height: number; draw: () => Markup };

const BOLD = { 'font-weight': 'bold' };
const FROM_START = { 'text-anchor': 'start' };
const STAR = 'M0-10l2.9 6.3 6.9.8-5.1 4.7 1.4 6.8L0 5.2l-6.1 3.4 1.4-6.8-5.1-4.7 6.9-.8z';
/** Can be read on a light ground and on a dark one. */
const REVIEW_GREEN = '#23895a';
const GOLD = '#f5a300';

/** Made-up rates, one a quarter. */
const RATES = [1.4, 1.5, 1.3, 1.2, 1.6, 2.4, 3.6, 5.9, 5.1, 4.7, 6.2, 5.6, 4.7, 5];
const YEARS = ['2021', '2022', '2023', '2024'];

function rateGraph(): Markup {
  const x = (quarter: number) => 38 + quarter * 18.5;
  const y = (rate: number) => 152 - rate * 20;
  const curve = RATES.map((rate, quarter) => (quarter ? 'L' : 'M') + d`${x(quarter)} ${y(rate)}`).join('');
  const last = RATES.length - 1;

  return [
    rect(0, 0, 300, 180, '#ffffff'),
    [0, 2, 4, 6].map((rate) => [
      line(d`M38 ${y(rate)}H288`, '#e8e7e6', 1),
      text(19, y(rate) + 4, `${rate}%`, 11, '#595963'),
    ]),
    YEARS.map((year, index) => text(x(index * 4), 170, year, 11, '#595963', FROM_START)),
    shape(curve + d`V${y(0)}H${x(0)}z`, '#8046f1', { opacity: 0.12 }),
    line(curve, '#8046f1', 2.5, ROUND),
    ellipse(x(last), y(RATES[last] ?? 0), 4, 4, '#8046f1'),
  ];
}

/** Stand-ins of our own making: none shows a real company's mark. */
const DRAWINGS = new Map<string, Drawing>([
  [
    'partner-lender-logo.png',
    {
      width: 100,
      height: 100,
      draw: () => [
        rect(8, 8, 84, 84, '#1f4e9c', { rx: 18 }),
        line('M27 43l23-15 23 15zM34 52v14M50 52v14M66 52v14M27 74h46', '#ffffff', 5, ROUND),
      ],
    },
  ],
  ['partner-broker-banner.png', { width: 300, height: 180, draw: rateGraph }],
  [
    'partner-reviews-logo.png',
    {
      width: 120,
      height: 32,
      draw: () => [
        shape(
          'M9 5h14a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-7l-6 5v-5H9a5 5 0 0 1-5-5v-8a5 5 0 0 1 5-5z',
          REVIEW_GREEN,
        ),
        text(34, 22, 'Reviews', 17, REVIEW_GREEN, { ...BOLD, ...FROM_START }),
      ],
    },
  ],
  [
    'partner-reviews-stars.png',
    {
      width: 160,
      height: 32,
      draw: () => times(5, (index) => at(20 + index * 30, 17, 1.35, shape(STAR, GOLD))),
    },
  ],
  [
    'partner-reviews-stats.png',
    { width: 220, height: 20, draw: () => text(110, 15, '4.9 out of 5 · 8,200 reviews', 14, '#262630') },
  ],
]);

/** The pictures that partners' panels show by default; null for any other name. */
export function drawPartnerPicture(name: string): string | null {
  const drawing = DRAWINGS.get(name);
  if (!drawing) return null;
  const { width, height, draw } = drawing;
  // At three times its size, for a loader that turns a drawing into pixels at the size it states.
  return svgDocument(width * 3, height * 3, `0 0 ${width} ${height}`, draw(), 'meet');
}
