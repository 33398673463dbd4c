import { CommonActions, NavigationContext } from '@react-navigation/native';
import { memo, use, type ReactNode } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Pill } from '@/design-system/pill';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { getTheme } from '@/design-system/theme';
import { borderWidths, space } from '@/design-system/tokens';
import { navigationRef, type RootStackParams } from '@/navigation';

type Target = {
  [Name in keyof RootStackParams]: undefined extends RootStackParams[Name]
    ? { screen: Name; params?: RootStackParams[Name] }
    : { screen: Name; params: RootStackParams[Name] };
}[keyof RootStackParams];

type NavLinkProps = {
  label: string;
  to?: Target;
  /** Called after navigating. */
  onPress?: () => unknown;
  startIcon?: IconName;
  icon?: IconName;
  endAdornment?: ReactNode;
  showNewPill?: boolean;
  disabled?: boolean;
  testID?: string;
};

export const NavLink = memo(function NavLink({
  label,
  to,
  onPress,
  startIcon,
  icon = 'chevronRight',
  endAdornment,
  showNewPill = false,
  disabled = false,
  testID,
}: NavLinkProps) {
  // A row in the sheet sits in no screen.
  const navigation = use(NavigationContext) ?? navigationRef;
  const inspectionLayer = useInspectionLayer('NavLink', () => [
    { category: 'colors', name: 'palette.neutral2', value: getTheme().colors.palette.neutral2 },
    { category: 'borderWidths', name: '100', value: borderWidths[100] },
    { category: 'space', name: 'paddingVertical', value: space.S400 },
    { category: 'space', name: 'gap', value: space.S200 },
  ]);

  const press = () => {
    if (to) navigation.dispatch(CommonActions.navigate(to.screen, to.params));
    return onPress?.();
  };

  return (
    <Pressable
      testID={testID}
      role="button"
      disabled={disabled}
      onPress={press}
      style={[styles.row, disabled && styles.disabled]}
    >
      <LineageProvider name="NavLink">
        {showNewPill && <Pill label="New" variant="new" style={styles.pill} />}
        {startIcon && <Icon name={startIcon} />}
        <Text style={styles.label}>{label}</Text>
        {endAdornment}
        <Icon name={icon} />
      </LineageProvider>
      {inspectionLayer}
    </Pressable>
  );
});

const styles = StyleSheet.create((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S200,
    paddingVertical: theme.space.S400,
    borderBottomWidth: theme.borderWidths[100],
    borderBottomColor: theme.colors.palette.neutral2,
  },
  disabled: { opacity: theme.opacities[500] },
  pill: { marginTop: theme.space.S060, marginLeft: theme.space.S100, marginRight: theme.space.S200 },
  label: { flex: 1 },
}));
