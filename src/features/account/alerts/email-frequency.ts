/** The values are days between two alerts. */
export const emailFrequencyOptions = [
  { label: 'Instantly', value: 0 },
  { label: 'Daily', value: 1 },
  { label: 'Every 3 days', value: 3 },
  { label: 'Every 7 days', value: 7 },
] as const;

type EmailFrequency = (typeof emailFrequencyOptions)[number]['value'];

function isEmailFrequency(value: unknown): value is EmailFrequency {
  return emailFrequencyOptions.some((option) => option.value === value);
}

export function toEmailFrequency(value: unknown): EmailFrequency | null {
  return isEmailFrequency(value) ? value : null;
}
