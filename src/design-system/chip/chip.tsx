import type { ReactNode } from 'react';
import { View, type AccessibilityRole } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

const CHIP_TEST_IDS = {
  container: 'container',
  chevronRight: 'chevronRight',
  startIcon: 'startIcon',
} as const;

type Props = {
  title: string;
  subtitle?: string;
  startIcon: IconName;
  iconProps?: { backgroundColor?: string };
  onPress?: () => unknown;
  disabled?: boolean;
  accessibility: { role: AccessibilityRole; hint: string };
  /** Drawn below the title row, which then has no chevron. */
  children?: ReactNode;
};

export function Chip({
  title,
  subtitle,
  startIcon,
  iconProps,
  onPress,
  disabled,
  accessibility,
  children,
}: Props) {
  const { colors, space, radii, borderWidths } = useTheme();
  const ownTileColor = iconProps?.backgroundColor;
  const tileColor = ownTileColor ?? colors.palette.purple;

  const inspectionLayer = useInspectionLayer('Chip', () => [
    { category: 'space', name: 'S300', value: space.S300 },
    { category: 'colors', name: 'palette.purpleT5', value: colors.palette.purpleT5 },
    { category: 'borderWidths', name: '100', value: borderWidths[100] },
    { category: 'colors', name: 'palette.purpleT4', value: colors.palette.purpleT4 },
    { category: 'radii', name: '400', value: radii[400] },
    {
      category: 'colors',
      name: ownTileColor ? 'iconProps.backgroundColor' : 'palette.purple',
      value: tileColor,
    },
    { category: 'radii', name: '300', value: radii[300] },
    { category: 'colors', name: 'textTitle', value: colors.textTitle },
    { category: 'colors', name: 'textBody2', value: colors.textBody2 },
    { category: 'fontGroups', name: 'ladle', value: 'fontGroups.ladle' },
    { category: 'fontGroups', name: 'spoon', value: 'fontGroups.spoon' },
  ]);

  return (
    <Pressable
      testID={CHIP_TEST_IDS.container}
      accessibilityRole={accessibility.role}
      accessibilityHint={accessibility.hint}
      disabled={disabled}
      onPress={onPress}
      style={styles.chip}
    >
      <LineageProvider name="Chip">
        <Row align="center" gap="S300">
          <View style={styles.tile(tileColor)}>
            <Icon
              name={startIcon}
              color={ownTileColor ? undefined : colors.graphicIconsContrast}
              testID={CHIP_TEST_IDS.startIcon}
            />
          </View>
          <View style={styles.texts}>
            <Text fontFamily="bodySemiBold" style={styles.title}>
              {title}
            </Text>
            {subtitle ? (
              <Text fontGroup="spoon" style={styles.subtitle}>
                {subtitle}
              </Text>
            ) : null}
          </View>
          {!children && <Icon name="chevronRight" testID={CHIP_TEST_IDS.chevronRight} />}
        </Row>
        {children}
      </LineageProvider>
      {inspectionLayer}
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  chip: {
    padding: theme.space.S300,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.purpleT4,
    borderRadius: theme.radii[400],
    backgroundColor: theme.colors.palette.purpleT5,
  },
  tile: (backgroundColor: string) => ({
    width: theme.sizes.L100,
    height: theme.sizes.L100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii[300],
    backgroundColor,
  }),
  texts: { flex: 1 },
  title: { color: theme.colors.textTitle },
  subtitle: { color: theme.colors.textBody2 },
}));
