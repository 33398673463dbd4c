/*
 * Declares previews of loading and progress indicators at their ordinary values and at both ends
 * of their range. They take plain numbers and hold no state here, so a preview stands still at the
 * step its args give.
 */
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { ProgressBar, ProgressDots, StepIndicator } from '@/design-system/progress';
import { Skeleton } from '@/design-system/skeleton';

import { defineStories } from '../define-stories';

/**
 * The colour is given as a function of the theme, so no theme has to be read in this module.
 */
export const loadingSpinner = defineStories({
  title: 'Loading Spinner',
  isSmall: true,
  component: LoadingSpinner,
  args: {},
  stories: {
    Basic: {},
    WithSize: { args: { size: 'large' } },
    WithColor: { args: { color: (theme) => theme.colors.brandPrimary } },
  },
});

/**
 * Steps count what is done, so 0 is empty and 7 of the shared 7 is complete. HalfFilled changes
 * the total too, to get exactly 5 of 10.
 */
export const progressBar = defineStories({
  title: 'Progress Bar',
  isSmall: true,
  component: ProgressBar,
  args: { step: 3, totalSteps: 7 },
  stories: {
    Default: {},
    Empty: { args: { step: 0 } },
    HalfFilled: { args: { step: 5, totalSteps: 10 } },
    Complete: { args: { step: 7 } },
  },
});

/**
 * The selected index starts at zero: with four dots, 0 is the first and 3 the last.
 */
export const progressDots = defineStories({
  title: 'Progress Dots',
  isSmall: true,
  component: ProgressDots,
  args: { numberOfItems: 4, selected: 1 },
  stories: { Basic: {}, FirstSelected: { args: { selected: 0 } }, LastSelected: { args: { selected: 3 } } },
});

export const skeleton = defineStories({
  title: 'Skeleton',
  isSmall: true,
  component: Skeleton,
  args: { width: 'auto', height: 200, animation: 'wave' },
  stories: { Basic: {}, WithPulseAnimation: { args: { animation: 'pulse' } } },
});

/**
 * Also counted from zero, so 4 is the last of five steps. ThreeSteps keeps the shared currentStep
 * of 1, which is then the middle one.
 */
export const stepIndicator = defineStories({
  title: 'Step Indicator',
  isSmall: true,
  component: StepIndicator,
  args: { numberOfSteps: 5, currentStep: 1 },
  stories: {
    Basic: {},
    FirstStep: { args: { currentStep: 0 } },
    LastStep: { args: { currentStep: 4 } },
    ThreeSteps: { args: { numberOfSteps: 3 } },
  },
});
