import type { Ref } from 'react';
import { Switch, View, type SwitchProps } from 'react-native';

import { useInspectionLayer } from '@/design-system/inspection';
import { useTheme } from '@/design-system/theme';

const testIds = { nativeToggle: 'native-toggle' } as const;

const COLOR_TOKENS = [
  'switchBackgroundDefault',
  'switchBackgroundOn',
  'switchThumbBackgroundDefault',
] as const;

// With colours of our own, the switch would look the same when it is disabled.
const DISABLED = { opacity: 0.4 };

/** The switch brings its role; given again, the browser would find a switch inside a switch. */
export type ToggleProps = Omit<SwitchProps, 'role' | 'accessibilityRole'> & { ref?: Ref<Switch> };

export function Toggle({ testID = testIds.nativeToggle, style, ...switchProps }: ToggleProps) {
  const { colors } = useTheme();
  const inspectionLayer = useInspectionLayer('Toggle', () =>
    COLOR_TOKENS.map((name) => ({ category: 'colors', name, value: colors[name] })),
  );

  const thumbColor = colors.switchThumbBackgroundDefault;
  // The browser's switch has a thumb colour of its own for "on".
  const thumbColors = { thumbColor, activeThumbColor: thumbColor };
  const toggle = (
    <Switch
      testID={testID}
      trackColor={{ false: colors.switchBackgroundDefault, true: colors.switchBackgroundOn }}
      // Android's switch does not read `aria-label`.
      accessibilityLabel={switchProps['aria-label']}
      {...thumbColors}
      {...switchProps}
      style={[switchProps.disabled && DISABLED, style]}
    />
  );

  return inspectionLayer ? (
    <View>
      {toggle}
      {inspectionLayer}
    </View>
  ) : (
    toggle
  );
}
