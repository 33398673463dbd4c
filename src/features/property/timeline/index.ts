export { PropertyTimeline } from './property-timeline';
