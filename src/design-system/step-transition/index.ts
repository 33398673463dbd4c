export { StepTransition } from './step-transition';
export { useStepQuestion } from './use-step-question';
