export type RangeInputProps = {
  value: number;
  min: number;
  max: number;
  step: number;
  /** With each step, while the thumb moves. */
  onChange: (value: number) => void;
  /** When the thumb is let go, and after each step made by a key or a screen reader. */
  onComplete?: (value: number) => void;
  accessibilityLabel: string;
  /** Is read out in place of the bare number, such as "25 years". */
  valueText?: string;
  height: number;
  color: string;
  trackColor: string;
  testID?: string;
};
