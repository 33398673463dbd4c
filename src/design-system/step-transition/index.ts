export { StepTransition } from './step-transition';
