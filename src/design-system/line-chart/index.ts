export { LineChart, type ChartPress, type LineChartProps } from './line-chart';
export { estimateTextWidth, type ChartSeries, type PlotBounds } from './lay-out-chart';
