export { ProgressBar } from './progress-bar';
export { ProgressDots } from './progress-dots';
export { StepIndicator } from './step-indicator';
