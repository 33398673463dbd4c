export { SampleScreen } from './sample-screen';
