/*
 * Draws an energy rating chart as seven stacked bars with two arrows beside them, one for the
 * current rating and one for the potential. Bars and arrows take their height from the same row
 * function, which keeps them level.
 */
import { d, join, rect, shape, svgDocument, text } from '../svg';
import type { EnergyChart } from './picture-name';

const BANDS = [
  { letter: 'A', scores: '92+', colour: '#008054' },
  { letter: 'B', scores: '81-91', colour: '#19b459' },
  { letter: 'C', scores: '69-80', colour: '#8dce46' },
  { letter: 'D', scores: '55-68', colour: '#ffd500' },
  { letter: 'E', scores: '39-54', colour: '#fcaa65' },
  { letter: 'F', scores: '21-38', colour: '#ef8023' },
  { letter: 'G', scores: '1-20', colour: '#e9153b' },
];

const INK = '#20242c';
const BOLD = { 'font-weight': 'bold' };
const START = { 'text-anchor': 'start' };
const ROW_HEIGHT = 60;

/**
 * Row 0 starts at 140 and row 3 at 320.
 */
const topOf = (row: number) => 140 + row * ROW_HEIGHT;

function column(x: number, heading: string, row: number) {
  const { letter = '', colour = INK } = BANDS[row] ?? {};
  return [
    text(x, 122, heading, 22, INK, BOLD),
    shape(d`M${x - 50} ${topOf(row) + 27}l27-27h73v54h-73z`, colour),
    text(x + 10, topOf(row) + 38, letter, 32, INK, BOLD),
  ];
}

export function drawEnergyChart({ rating }: EnergyChart, width: number, height: number): string {
  // A rating of D is row 3, so the potential arrow points to row 2, C. An A stays at row 0 for
  // both.
  const current = BANDS.findIndex(({ letter }) => letter === rating);
  // Bars grow by 50 a row, from 130 to 430, so the longest ends at 560, short of the first arrow's
  // tip at 610. The white backdrop reaches far beyond the view box to fill frames of other shapes.
  const body = join(
    rect(-3000, -3000, 6900, 6600, '#ffffff'),
    text(50, 70, 'Energy efficiency rating', 36, INK, { ...BOLD, ...START }),
    BANDS.map(({ letter, scores, colour }, row) => [
      text(50, topOf(row) + 35, scores, 22, INK, START),
      rect(130, topOf(row), 130 + row * 50, ROW_HEIGHT - 6, colour),
      text(232 + row * 50, topOf(row) + 38, letter, 32, INK, BOLD),
    ]),
    column(660, 'Current', current),
    column(800, 'Potential', Math.max(current - 1, 0)),
  );
  return svgDocument(width, height, '0 0 900 600', body, 'meet');
}
