export { LineChart, type ChartPress, type LineChartProps } from './line-chart';
export { estimateTextWidth, type ChartAxis, type ChartSeries, type PlotBounds } from './lay-out-chart';
