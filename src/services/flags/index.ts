export {
  AMPLITUDE_FLAG_DEFAULTS,
  AmplitudeFlag,
  FLAG_SWITCH_VALUES,
  type FeatureFlag,
} from './amplitude-flag';
export { useFlag, useIsFlagOn } from './use-flag';
export {
  fixVariants,
  getAllVariants,
  getAmplitudeExperimentClient,
  getVariant,
  isFlagOn,
  setSentryFeatureFlags,
} from './variants';
