export { BuyerDemandGraph, CHART_HEIGHT, type ChartNode } from './buyer-demand-graph';
