import { scaleLinear } from 'd3-scale';

export const LABEL_GAP = 8;
export const Y_LABEL_SIZE = 12;
const TICK_COUNT = 4;
/** The mean width of a glyph of the body font, as a share of its size. */
const GLYPH_WIDTH = 0.56;

export type Point = { x: number; y: number };
export type PlotBounds = { left: number; right: number; top: number; bottom: number };
type ChartAxis = { domain: readonly [number, number]; format: (value: number) => string };

export type ChartSeries = {
  /** One for each column. */
  values: readonly number[];
  color: string;
  /** Default: "left". */
  axis?: 'left' | 'right';
  /** "area" is a thin straight line with rings over a fading fill; "curve" a thick smooth one with dots. */
  variant: 'area' | 'curve';
};

export type ChartData = {
  /** From left to right. They stand evenly apart, unless they say where on a scale of their own they lie. */
  columns: readonly { label: string; at?: number }[];
  series: readonly ChartSeries[];
  leftAxis: ChartAxis;
  rightAxis?: ChartAxis;
  height: number;
  xLabelSize: number;
};

export const estimateTextWidth = (text: string, fontSize: number) => text.length * fontSize * GLYPH_WIDTH;

function getTicks({ domain, format }: ChartAxis) {
  const ticks = scaleLinear()
    .domain(domain)
    .ticks(TICK_COUNT)
    .map((value) => ({ value, label: format(value) }));
  const width = Math.max(0, ...ticks.map(({ label }) => estimateTextWidth(label, Y_LABEL_SIZE)));
  return { ticks, room: width + 1.5 * LABEL_GAP };
}

/** From the right, since the newest label matters most: one that would touch its neighbour is left out. */
function dropCrowded(labels: { label: string; x: number }[], fontSize: number) {
  let edge = Infinity;
  return labels.toReversed().filter(({ label, x }) => {
    const half = estimateTextWidth(label, fontSize) / 2;
    if (x + half > edge) return false;
    edge = x - half - LABEL_GAP / 2;
    return true;
  });
}

export function layOutChart(data: ChartData, width: number) {
  const { columns, series, leftAxis, rightAxis, height, xLabelSize } = data;
  const left = getTicks(leftAxis);
  const right = rightAxis && getTicks(rightAxis);
  const plot: PlotBounds = {
    left: left.room,
    right: width - (right?.room ?? 0),
    top: Y_LABEL_SIZE,
    bottom: height - xLabelSize - 2 * LABEL_GAP,
  };

  // The outer columns keep room for half their label. A lone one stands in the middle.
  const inset = Math.max(LABEL_GAP, ...columns.map(({ label }) => estimateTextWidth(label, xLabelSize) / 2));
  const places = columns.map(({ at }, index) => at ?? index);
  const toX = scaleLinear(
    [Math.min(...places), Math.max(...places)],
    [plot.left + inset, plot.right - inset],
  );
  const xs = places.map((place) => toX(place));
  const toLeftY = scaleLinear(leftAxis.domain, [plot.bottom, plot.top]);
  const toRightY = scaleLinear((rightAxis ?? leftAxis).domain, [plot.bottom, plot.top]);

  return {
    plot,
    xs,
    lines: series.map(({ values, axis }) =>
      xs.map((x, index): Point => ({ x, y: (axis === 'right' ? toRightY : toLeftY)(values[index] ?? 0) })),
    ),
    xLabels: dropCrowded(
      columns.map(({ label }, index) => ({ label, x: xs[index] ?? 0 })),
      xLabelSize,
    ),
    leftTicks: left.ticks.map(({ value, label }) => ({ label, y: toLeftY(value) })),
    rightTicks: right?.ticks.map(({ value, label }) => ({ label, y: toRightY(value) })) ?? [],
  };
}

export type ChartLayout = ReturnType<typeof layOutChart>;

export function findNearestColumn(xs: readonly number[], x: number): number {
  const distances = xs.map((each) => Math.abs(each - x));
  return distances.indexOf(Math.min(...distances));
}
