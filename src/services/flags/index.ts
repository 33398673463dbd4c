export {
  AMPLITUDE_FLAG_DEFAULTS,
  AmplitudeFlag,
  FLAG_SWITCH_VALUES,
  type FeatureFlag,
} from './amplitude-flag';
export { useIsFlagOn } from './use-flag';
export {
  fixVariants,
  getAmplitudeExperimentClient,
  getVariant,
  isFlagOn,
  setSentryFeatureFlags,
} from './variants';
