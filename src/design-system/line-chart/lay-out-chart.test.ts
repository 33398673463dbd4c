import { findNearestColumn, layOutChart, type ChartData } from './lay-out-chart';

const chartOf = (columns: ChartData['columns'], values: number[]): ChartData => ({
  columns,
  series: [
    { variant: 'curve', color: 'red', values },
    { variant: 'curve', color: 'blue', values, axis: 'right' },
  ],
  leftAxis: { domain: [0, 100], format: String },
  rightAxis: { domain: [0, 200], format: String },
  height: 200,
  xLabelSize: 12,
});

test('a lone point stands in the middle, at its height on the scale of its series', () => {
  const { plot, lines } = layOutChart(chartOf([{ label: 'Mar 26' }], [100]), 400);
  const x = (plot.left + plot.right) / 2;

  expect(lines).toEqual([
    [{ x: expect.closeTo(x), y: plot.top }],
    [{ x: expect.closeTo(x), y: (plot.top + plot.bottom) / 2 }],
  ]);
});

test('of two columns too close for their labels the newer keeps its own, and both can be pressed', () => {
  const columns = [0, 1, 24].map((at) => ({ label: `Month ${at}`, at }));
  const { xLabels, xs } = layOutChart(chartOf(columns, [1, 2, 3]), 400);

  expect(xLabels.map(({ label }) => label)).toEqual(['Month 24', 'Month 1']);
  expect([0, 100, 400].map((x) => findNearestColumn(xs, x))).toEqual([0, 1, 2]);
});
