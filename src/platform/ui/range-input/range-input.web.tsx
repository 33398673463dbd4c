import { useEffect, useRef } from 'react';

import './range-input.css';
import type { RangeInputProps } from './types';

/** The browser's own control: the slider library's web form answers no keys. */
export function RangeInput({
  onChange,
  onComplete,
  accessibilityLabel,
  valueText,
  height,
  color,
  trackColor,
  testID,
  ...range
}: RangeInputProps) {
  const ref = useRef<HTMLInputElement>(null);

  // React's `onChange` is the DOM's "input". The DOM's "change" comes on release.
  useEffect(() => {
    const input = ref.current;
    if (!input || !onComplete) return;
    const complete = () => onComplete(input.valueAsNumber);
    input.addEventListener('change', complete);
    return () => input.removeEventListener('change', complete);
  }, [onComplete]);

  const filled = (range.value - range.min) / (range.max - range.min);
  const look = { height, '--color': color, '--track': trackColor, '--filled': `${filled * 100}%` };

  return (
    <input
      {...range}
      ref={ref}
      type="range"
      data-testid={testID}
      aria-label={accessibilityLabel}
      aria-valuetext={valueText}
      onChange={(event) => onChange(event.target.valueAsNumber)}
      className="range-input"
      style={look}
    />
  );
}
