import NativeSlider from '@react-native-community/slider';

import type { RangeInputProps } from './types';

export function RangeInput({
  min,
  max,
  onChange,
  onComplete,
  valueText,
  height,
  color,
  trackColor,
  ...props
}: RangeInputProps) {
  return (
    <NativeSlider
      {...props}
      minimumValue={min}
      maximumValue={max}
      onValueChange={onChange}
      onSlidingComplete={onComplete}
      accessibilityValue={{ text: valueText }}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      maximumTrackTintColor={trackColor}
      style={{ height }}
    />
  );
}
