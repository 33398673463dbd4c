export { MyHomeLocalActivityMapScreen } from './my-home-local-activity-map-screen';
