export { AmplitudeFlag, FLAG_SWITCH_VALUES, type FeatureFlag } from './amplitude-flag';
export { useIsFlagOn } from './use-flag';
export { fixVariants, getAmplitudeExperimentClient, isFlagOn, setSentryFeatureFlags } from './variants';
