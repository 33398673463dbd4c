/*
 * Previews a slider whose value is kept in state by a wrapper, so that it follows the finger and
 * is written out above.
 */
import { useState } from 'react';

import { Slider, type SliderProps } from '@/design-system/slider';
import { Text } from '@/design-system/text';

import { defineStories } from '../define-stories';
import { action } from './samples';

function MovableSlider(props: SliderProps) {
  // Starts from the story's value and then belongs to the wrapper, whose setter replaces the
  // onChange in the props; onComplete passes through.
  const [value, setValue] = useState(props.value);

  return (
    <>
      <Text>{`${props.accessibilityLabel}: ${value}`}</Text>
      <Slider {...props} value={value} onChange={setValue} />
    </>
  );
}

/**
 * LargeSteps can stop at 0, 25, 50, 75 and 100, so its starting value of 50 lies on a step.
 */
export const slider = defineStories({
  title: 'Slider',
  component: MovableSlider,
  args: {
    accessibilityLabel: 'Years',
    value: 25,
    min: 1,
    max: 40,
    onChange: action('onChange'),
    onComplete: action('onComplete'),
  },
  stories: {
    Basic: {},
    LargeSteps: { args: { accessibilityLabel: 'Percent', value: 50, min: 0, max: 100, step: 25 } },
  },
});
