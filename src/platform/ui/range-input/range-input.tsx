import NativeSlider from '@react-native-community/slider';
import { useRef } from 'react';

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
  const isSliding = useRef(false);

  return (
    <NativeSlider
      {...props}
      minimumValue={min}
      maximumValue={max}
      onSlidingStart={() => {
        isSliding.current = true;
      }}
      onValueChange={(value) => {
        onChange(value);
        // TalkBack and a keyboard move the thumb without a touch, and the library reports only the end of one.
        if (!isSliding.current) onComplete?.(value);
      }}
      onSlidingComplete={(value) => {
        isSliding.current = false;
        onComplete?.(value);
      }}
      accessibilityValue={{ text: valueText }}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      maximumTrackTintColor={trackColor}
      style={{ height }}
    />
  );
}
