/*
 * Shows the button and the toggle button in their variants and states. Each story names only what
 * differs from the default inputs, and `defineStories` lays that over them.
 */
import { Button } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';
import { ToggleButton, ToggleButtonGroup } from '@/design-system/toggle-button';
import { space } from '@/design-system/tokens';

import { defineStories } from '../define-stories';
import { action, AtStart } from './samples';

/**
 * An empty story such as `Filled` shows the defaults unchanged. `IconOnly` has to set `children`
 * to undefined, because leaving it out would keep the text `Press me`; the accessibility label
 * then gives the button a name.
 */
export const button = defineStories({
  title: 'Button',
  isSmall: true,
  component: Button,
  decorator: AtStart,
  args: { children: 'Press me', variant: 'filled', onPress: action('onPress') },
  stories: {
    Filled: {},
    Outlined: { args: { variant: 'outlined' } },
    Unfilled: { args: { variant: 'unfilled' } },
    Neutral: { args: { variant: 'neutral' } },
    Small: { args: { size: 'small' } },
    Medium: { args: { size: 'medium' } },
    Disabled: { args: { disabled: true } },
    DisabledOutlined: { args: { variant: 'outlined', disabled: true } },
    Loading: { args: { loading: true } },
    LoadingDisabled: { args: { loading: true, disabled: true } },
    WithStartIcon: { args: { startIcon: 'alertOn' } },
    IconOnly: { args: { icon: 'close', children: undefined, accessibilityLabel: 'Close' } },
  },
});

/**
 * A toggle button is shown within a group, so this wrapper is the component under show. The
 * group's value is the constant `Yes`, and `loading` goes to both buttons alike.
 */
function YesOrNo({ loading }: { loading?: boolean }) {
  const { colors } = useTheme();

  return (
    <ToggleButtonGroup
      value="Yes"
      onPress={action('onPress')}
      activeColor={colors.graphicBackgroundContrast}
      inActiveColor={colors.graphicBackgroundAccent}
      style={{ gap: space.S200 }}
    >
      {['Yes', 'No'].map((answer) => (
        <ToggleButton key={answer} value={answer} loading={loading} style={{ flex: 1 }}>
          {answer}
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  );
}

/**
 * `Basic` passes no `loading` at all, which is why the wrapper's input is optional.
 */
export const toggleButton = defineStories({
  title: 'Toggle Button',
  isSmall: true,
  component: YesOrNo,
  args: {},
  stories: { Basic: {}, Loading: { args: { loading: true } } },
});
