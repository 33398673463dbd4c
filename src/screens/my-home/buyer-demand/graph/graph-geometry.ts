import { estimateTextWidth, type PlotBounds } from '@/design-system/line-chart';

export const PILL_HEIGHT = 28;
export const PILL_FONT_SIZE = 14;
const PILL_MIN_WIDTH = 56;
const PILL_PADDING = 12;
const PILL_LIFT = 12;
const PILL_PITCH = PILL_HEIGHT + 4;
const PILL_SIDE_MARGIN = 35;

/** Any narrower, and two ticks would round to the same whole number. */
const MIN_DOMAIN_SPAN = 4;

export function calculateDomain(values: readonly number[]): [number, number] {
  if (values.length === 0) return [0, 0];

  const lowest = Math.min(...values);
  const highest = Math.max(...values);
  const margin = highest === lowest ? highest / 5 : (highest - lowest) / 10;
  const bottom = Math.max(0, Math.floor(lowest - margin));
  return [bottom, Math.max(Math.ceil(highest + margin), bottom + MIN_DOMAIN_SPAN)];
}

/** The tops of the two pills: above their dots where there is room, apart, and inside the plot. */
export function getTooltipPositions(
  searchesY: number,
  similarY: number,
  plot: Pick<PlotBounds, 'top' | 'bottom'>,
): [searches: number, similar: number] {
  const lowestTop = plot.bottom - PILL_HEIGHT;
  const upper = Math.min(searchesY, similarY) - PILL_LIFT - PILL_HEIGHT;
  const lower = upper + Math.max(Math.abs(searchesY - similarY), PILL_PITCH);

  const shift = Math.min(Math.max(0, plot.top - upper), lowestTop - lower);
  const place = (top: number) => Math.max(plot.top, top + shift);
  return searchesY <= similarY ? [place(upper), place(lower)] : [place(lower), place(upper)];
}

/** Centred on its column, unless that would bring it close to an axis. */
export function getTooltipSpan(text: string, x: number, plot: Pick<PlotBounds, 'left' | 'right'>) {
  const width = Math.max(estimateTextWidth(text, PILL_FONT_SIZE) + 2 * PILL_PADDING, PILL_MIN_WIDTH);
  const inset = width / 2 + PILL_SIDE_MARGIN;
  return { width, centre: Math.max(plot.left + inset, Math.min(x, plot.right - inset)) };
}
