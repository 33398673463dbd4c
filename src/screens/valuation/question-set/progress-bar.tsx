import { ProgressBar as Bar } from '@/design-system/progress';

type Props = { currentStep: string; stepToProgressPercentage: Readonly<Record<string, number>> };

export function ProgressBar({ currentStep, stepToProgressPercentage }: Props) {
  const percentage = stepToProgressPercentage[currentStep] ?? 0;
  return <Bar testID="question-set-progress-bar" step={percentage} totalSteps={100} />;
}
