import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useSetTheme, useTheme } from '@/design-system/theme';
import { useDesignMode } from '@/dev-tools/design-mode';

const FLOATING_BUTTON_BOTTOM = 50;
const FAB_SIZE = 48;
const FAB_Z_INDEX = 9999;

/** Opens the inspector's sheet, and ends inspecting. */
export function FloatingToggle() {
  const { isTokenOverlayOn, openPanel, toggleTokenOverlay } = useDesignMode();
  const { isDark } = useTheme();
  const setTheme = useSetTheme();

  if (isTokenOverlayOn) {
    return (
      <Pressable
        testID="design-mode-stop-inspecting"
        role="button"
        aria-label="Stop inspecting"
        onPress={toggleTokenOverlay}
        style={[styles.floating, styles.pill]}
      >
        <Text fontFamily="bodySemiBold" style={styles.label}>
          Stop Inspecting
        </Text>
      </Pressable>
    );
  }
  return (
    <Pressable
      testID="design-mode-toggle"
      role="button"
      aria-label="Design mode"
      accessibilityHint="Tap to open inspector. Long press to toggle dark/light mode."
      onPress={openPanel}
      onLongPress={() => setTheme(isDark ? 'light' : 'dark')}
      style={[styles.floating, styles.button]}
    >
      <Text fontGroup="zester" fontFamily="bodySemiBold" style={styles.label}>
        Inspect
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }, rt) => ({
  floating: {
    position: 'absolute',
    bottom: rt.insets.bottom + FLOATING_BUTTON_BOTTOM,
    zIndex: FAB_Z_INDEX,
    borderRadius: radii[600],
    backgroundColor: colors.brandPrimary,
    boxShadow: `0 ${space.S060}px ${space.S200}px ${colors.palette.blackA3}`,
  },
  button: {
    right: space.S500,
    width: FAB_SIZE,
    height: FAB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pill: { alignSelf: 'center', paddingHorizontal: space.S500, paddingVertical: space.S300 },
  label: { color: colors.buttonPrimaryTextDefault },
}));
