import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Pressable } from '@/design-system/pressable';
import { TextColorContext } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { radii, space } from '@/design-system/tokens';

import { useTooltipContext } from './tooltip-provider';

const TooltipTestIDs = {
  tooltip: 'tooltip',
  tooltipCloseButton: 'tooltip-close-icon-button',
  tooltipContent: 'tooltip-content',
  tooltipArrow: 'tooltip-arrow',
} as const;

const ARROW_HEIGHT = 8;

type Props = {
  /** Once dismissed, a tooltip of this id never shows again on this device. */
  id: string;
  /** The control that is pointed at. */
  children: ReactNode;
  content: ReactNode;
  /** Called for a tap on the bubble, not on its close button. */
  onPress?: () => void;
  testID?: string;
};

export function Tooltip({ id, children, content, onPress, testID = TooltipTestIDs.tooltip }: Props) {
  const { tooltips, dismissTooltip } = useTooltipContext();
  const { colors } = useTheme();
  const inspectionLayer = useInspectionLayer('Tooltip', () => [
    { category: 'colors', name: 'tooltipBackgroundDefault', value: colors.tooltipBackgroundDefault },
    { category: 'colors', name: 'tooltipTextDefault', value: colors.tooltipTextDefault },
    { category: 'radii', name: '300', value: radii[300] },
    { category: 'space', name: 'paddingLeft', value: space.S400 },
    { category: 'space', name: 'paddingVertical', value: space.S200 },
    { category: 'space', name: 'buttonMargin', value: space.S100 },
  ]);

  if (tooltips[id]?.isDismissed) return children;

  const pressBubble = () => {
    onPress?.();
    dismissTooltip(id);
  };

  return (
    <View testID={testID} style={styles.stack}>
      {children}
      <View style={styles.bubble}>
        <LineageProvider name="Tooltip">
          <Pressable
            testID={TooltipTestIDs.tooltipContent}
            role="button"
            onPress={pressBubble}
            style={styles.content}
          >
            <TextColorContext value={colors.tooltipTextDefault}>{content}</TextColorContext>
          </Pressable>
          <Button
            testID={TooltipTestIDs.tooltipCloseButton}
            icon="close"
            size="small"
            variant="unfilled"
            iconColor={colors.tooltipTextDefault}
            accessibilityLabel="close tooltip"
            accessibilityHint="Closes the tooltip"
            onPress={() => dismissTooltip(id)}
            style={styles.close}
          />
          <View testID={TooltipTestIDs.tooltipArrow} style={styles.arrow} />
        </LineageProvider>
        {inspectionLayer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  // The bubble stands above the control and takes room of its own, so that it never lies over anything.
  stack: { flexShrink: 1, flexDirection: 'column-reverse', alignItems: 'flex-end', gap: theme.space.S300 },
  bubble: {
    width: 250,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderRadius: theme.radii[300],
    backgroundColor: theme.colors.tooltipBackgroundDefault,
  },
  content: { flex: 1, paddingLeft: theme.space.S400, paddingVertical: theme.space.S200 },
  close: { marginTop: theme.space.S100, marginRight: theme.space.S100 },
  arrow: {
    position: 'absolute',
    right: 9,
    bottom: -ARROW_HEIGHT,
    borderTopWidth: ARROW_HEIGHT,
    borderLeftWidth: ARROW_HEIGHT,
    borderRightWidth: ARROW_HEIGHT,
    borderTopColor: theme.colors.tooltipBackgroundDefault,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
}));
