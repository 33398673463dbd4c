/*
 * Puts the catalogue on a screen with a back button and a switch for the theme. The provider for
 * sheets wraps the screen, so that the sample sheets are at hand for the previews inside it.
 */
import { StyleSheet } from 'react-native-unistyles';

import { BackButton, Header } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import { GlobalSheetProvider } from '@/design-system/sheet';
import { SheetHost } from '@/design-system/sheet-host';
import { useSetTheme, useTheme } from '@/design-system/theme';
import { Toggle } from '@/design-system/toggle';

import { DesignSystemTab } from './design-system-tab';
import { SAMPLE_SHEETS } from './stories/overlay.stories';

export function CatalogueScreen() {
  return (
    <GlobalSheetProvider sheets={SAMPLE_SHEETS} Host={SheetHost}>
      <Screen safeAreaEdges={['bottom']}>
        <Header
          title="Components"
          titleMode="flex"
          LeftActionComponent={<BackButton />}
          RightActionComponent={<ThemeSwitch />}
          containerStyle={styles.header}
        />
        <DesignSystemTab />
      </Screen>
    </GlobalSheetProvider>
  );
}

/**
 * Keeps no state of its own: the switch shows what `useTheme` reports and writes through
 * `useSetTheme`, so it stays right when the theme changes elsewhere. Turning it on or off names a
 * theme outright, `dark` or `light`.
 */
function ThemeSwitch() {
  const { isDark } = useTheme();
  const setTheme = useSetTheme();

  return (
    <Toggle
      label="Dark theme"
      value={isDark}
      onValueChange={(isOn) => setTheme(isOn ? 'dark' : 'light')}
      style={styles.themeSwitch}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  themeSwitch: { paddingHorizontal: theme.space.S300 },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.graphicDividerSubtle },
}));
