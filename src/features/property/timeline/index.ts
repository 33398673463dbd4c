export { PropertyTimeline } from './property-timeline';
export { HISTORIC_EVENT_TEST_ID } from './test-ids';
