import { memo } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { LineageProvider, useInspectionLayer, type TokenEntry } from '@/design-system/inspection';
import { Text } from '@/design-system/text';
import { getTheme } from '@/design-system/theme';
import {
  borderWidths,
  fonts,
  radii,
  sizes,
  space,
  type FontFamily,
  type FontGroup,
} from '@/design-system/tokens';

import { getPillColors, type PillVariant } from './pill-colors';

const PILL_TEST_ID = { startIcon: 'pill-start-icon', endIcon: 'pill-end-icon' } as const;

const BORDER_TOKEN: TokenEntry = { category: 'borderWidths', name: '100', value: borderWidths[100] };

type PillProps = {
  label: string;
  /** Sets colours only: even "outlined" has a border only `withBorder`. */
  variant?: PillVariant;
  fontGroup?: FontGroup;
  fontFamily?: FontFamily;
  withBorder?: boolean;
  /** For pills that wrap in rows. */
  withMargin?: boolean;
  startIcon?: IconName;
  startIconColor?: string;
  endIcon?: IconName;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
};

export const Pill = memo(function Pill({
  label,
  variant = 'filled',
  fontGroup = 'knife',
  fontFamily = 'body',
  withBorder = false,
  withMargin = false,
  startIcon,
  startIconColor,
  endIcon,
  accessibilityLabel,
  style,
  labelStyle,
  testID,
}: PillProps) {
  const inspectionLayer = useInspectionLayer(`Pill (${variant})`, () => [
    { category: 'colors', name: 'tagBorderDefault', value: getTheme().colors.tagBorderDefault },
    { category: 'radii', name: 'pill', value: radii.pill },
    { category: 'space', name: 'paddingHorizontal', value: space.S300 },
    { category: 'space', name: 'paddingVertical', value: space.S100 / 2 },
    { category: 'fontGroups', name: fontGroup, value: `fontGroups.${fontGroup}` },
    { category: 'fonts', name: fontFamily, value: fonts[fontFamily] },
    ...(withBorder ? [BORDER_TOKEN] : []),
  ]);

  return (
    <View
      testID={testID}
      style={[styles.pill(variant), style, withBorder && styles.border, withMargin && styles.margin]}
    >
      <LineageProvider name="Pill">
        {startIcon && (
          <Icon name={startIcon} size={12} color={startIconColor} testID={PILL_TEST_ID.startIcon} />
        )}
        <Text
          fontGroup={fontGroup}
          fontFamily={fontFamily}
          accessibilityLabel={accessibilityLabel}
          style={[styles.label(variant), labelStyle]}
        >
          {label}
        </Text>
        {endIcon && <Icon name={endIcon} size={sizes.iconSizeSmall} testID={PILL_TEST_ID.endIcon} />}
      </LineageProvider>
      {inspectionLayer}
    </View>
  );
});

const styles = StyleSheet.create((theme) => ({
  pill: (variant: PillVariant) => ({
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.S100,
    paddingHorizontal: theme.space.S300,
    paddingVertical: theme.space.S100 / 2,
    borderRadius: theme.radii.pill,
    borderColor: theme.colors.tagBorderDefault,
    backgroundColor: getPillColors(theme.colors, variant).background,
  }),
  border: { borderWidth: theme.borderWidths[100], borderColor: theme.colors.tagBorderDefault },
  margin: { marginRight: theme.space.S200, marginBottom: theme.space.S200 },
  label: (variant: PillVariant) => ({ flexShrink: 1, color: getPillColors(theme.colors, variant).label }),
}));
