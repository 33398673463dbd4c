export { EstimatePreferenceScreen } from './estimate-preference-screen';
