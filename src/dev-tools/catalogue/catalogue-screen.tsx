import { StyleSheet } from 'react-native-unistyles';

import { BackButton, Header } from '@/design-system/header';
import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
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
          LeftActionComponent={<BackButton />}
          RightActionComponent={<ThemeSwitch />}
          containerStyle={styles.header}
        />
        <DesignSystemTab />
      </Screen>
    </GlobalSheetProvider>
  );
}

function ThemeSwitch() {
  const { isDark } = useTheme();
  const setTheme = useSetTheme();

  return (
    <Row align="center" gap="S200" paddingHorizontal="S300">
      <Icon name={isDark ? 'moon' : 'sun'} />
      <Toggle
        accessibilityLabel="Dark theme"
        value={isDark}
        onValueChange={(isOn) => setTheme(isOn ? 'dark' : 'light')}
      />
    </Row>
  );
}

const styles = StyleSheet.create((theme) => ({
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.graphicDividerSubtle },
}));
