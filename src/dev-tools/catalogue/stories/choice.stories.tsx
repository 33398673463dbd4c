/*
 * Shows the controls with which a user picks or rates something: checkbox, segments, radio
 * buttons, sentiment rating and toggle. Most get a fixed value and a sample handler, so that a
 * card goes on showing the state it is named after. The toggle is wrapped in a component with
 * state instead, so that it can be tried out.
 */
import { useState } from 'react';

import { Checkbox } from '@/design-system/checkbox';
import { Controls } from '@/design-system/controls';
import { RadioButton, RadioButtonGroup } from '@/design-system/radio-button';
import { SentimentRating } from '@/design-system/sentiment-rating';
import { Toggle, type ToggleProps } from '@/design-system/toggle';
import { theme } from '@/design-system/tokens';

import { defineStories } from '../define-stories';
import { action, AtStart } from './samples';

const TERMS = 'Accept terms and conditions';
/**
 * Read once when the module loads, not through a themed style sheet, so the switch for the dark
 * theme does not change it.
 */
const BRAND_BACKGROUND = { backgroundColor: theme.colors.brandPrimary };

/**
 * The default label is for accessibility only. The two stories with a label add visible text, one
 * on each side of the box.
 */
export const checkbox = defineStories({
  title: 'Checkbox',
  isSmall: true,
  component: Checkbox,
  decorator: AtStart,
  args: { value: false, accessibilityLabel: TERMS, onValueChange: action('onValueChange') },
  stories: {
    Checked: { args: { value: true } },
    Unchecked: {},
    Disabled: { args: { disabled: true } },
    DisabledChecked: { args: { value: true, disabled: true } },
    WithLabelRight: { args: { label: TERMS, labelPosition: 'right' } },
    WithLabelLeft: { args: { label: TERMS, labelPosition: 'left' } },
  },
});

/**
 * Wraps each text in the object that `Controls` takes: `segments('1Y', '3Y')` gives `[{ label:
 * '1Y' }, { label: '3Y' }]`.
 */
const segments = (...labels: string[]) => labels.map((label) => ({ label }));

export const controls = defineStories({
  title: 'Controls',
  component: Controls,
  args: {
    values: segments('Control I', 'Control II'),
    selectedIndex: 0,
    onIndexChange: action('onIndexChange'),
  },
  stories: {
    Basic: {},
    SecondSelected: { args: { selectedIndex: 1 } },
    ThreeOptions: { args: { values: segments('1Y', '3Y', '5Y') } },
  },
});

/**
 * The component is generic, and `<string>` settles its type of value, against which the inputs are
 * then checked.
 */
export const radioButton = defineStories({
  title: 'Radio Button',
  isSmall: true,
  component: RadioButton<string>,
  args: { value: '1', label: 'Option 1', onSelect: action('onSelect') },
  stories: {
    Basic: {},
    Selected: { args: { isSelected: true } },
    WithStyle: { args: { style: BRAND_BACKGROUND } },
  },
});

/**
 * The radio buttons carry just a value and a label; the choice and the handler are given to the
 * group. `WithStyle` repeats the gap because its `style` replaces the default one and is not
 * merged with it.
 */
export const radioButtonGroup = defineStories({
  title: 'Radio Button Group',
  isSmall: true,
  component: RadioButtonGroup<string>,
  args: {
    value: '1',
    accessibilityLabel: 'Options',
    onSelect: action('onSelect'),
    style: { gap: theme.space.S200 },
    children: ['1', '2'].map((value) => <RadioButton key={value} value={value} label={`Option ${value}`} />),
  },
  stories: { Basic: {}, WithStyle: { args: { style: { gap: theme.space.S200, ...BRAND_BACKGROUND } } } },
});

export const sentimentRating = defineStories({
  title: 'Sentiment Rating',
  component: SentimentRating,
  args: { value: 'neutral', onChange: action('onChange') },
  stories: { Neutral: {}, Happy: { args: { value: 'happy' } }, Sad: { args: { value: 'sad' } } },
});

/**
 * `value` only seeds the state, so a later change of it would be ignored; stories pass constants,
 * so none comes. The handler is left out of the props because this component supplies its own.
 */
function StatefulToggle({ value, ...props }: Omit<ToggleProps, 'onValueChange'>) {
  const [isOn, setIsOn] = useState(value);
  return <Toggle {...props} value={isOn} onValueChange={setIsOn} />;
}

export const toggle = defineStories({
  title: 'Toggle',
  isSmall: true,
  component: StatefulToggle,
  decorator: AtStart,
  args: { value: false, label: 'Email alerts', testID: 'testID' },
  stories: {
    Basic: {},
    On: { args: { value: true } },
    Disabled: { args: { disabled: true } },
    DisabledOn: { args: { value: true, disabled: true } },
  },
});
