import BottomSheet from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { SHEET_LOOK } from '@/design-system/sheet-host';
import { Text } from '@/design-system/text';
import { timing } from '@/design-system/tokens';
import { useDesignMode } from '@/dev-tools/design-mode';
import { useBack } from '@/platform/system/back-button';
import { useLatest } from '@/utils/hooks';

import { TokenBrowser } from './token-browser';

const HEIGHT = ['75%'];
const CLOSED = -1;

/** The sheet stays while design mode is on, so that the browser keeps its filter. */
export function DesignModePanel() {
  const { isPanelOpen, deactivate } = useDesignMode();
  const sheet = useRef<BottomSheet>(null);
  const isOpen = useLatest(isPanelOpen);

  useEffect(() => {
    if (isPanelOpen) sheet.current?.expand();
    else sheet.current?.close();
  }, [isPanelOpen]);
  useBack(isPanelOpen, () => sheet.current?.close());

  function endUnlessInspecting() {
    // "Inspect" closes the panel first. If it is still open, the user has sent the sheet down.
    if (isOpen.current) deactivate();
  }

  return (
    <BottomSheet
      {...SHEET_LOOK}
      ref={sheet}
      index={CLOSED}
      snapPoints={HEIGHT}
      enableDynamicSizing={false}
      onClose={endUnlessInspecting}
    >
      {/* A second tap on "Inspect", while the sheet goes down, would end what the first began. */}
      <View
        pointerEvents={isPanelOpen ? 'auto' : 'none'}
        aria-hidden={!isPanelOpen}
        style={styles.content(isPanelOpen)}
      >
        <PanelHeader />
        <View role="tablist" style={styles.tabs}>
          <View
            testID="design-mode-tab-tokens"
            role="tab"
            aria-label="Tokens tab"
            aria-selected
            style={styles.tab}
          >
            <Text fontFamily="bodySemiBold" align="center" style={styles.tabLabel}>
              Tokens
            </Text>
          </View>
        </View>
        <TokenBrowser />
      </View>
    </BottomSheet>
  );
}

function PanelHeader() {
  const { isTokenOverlayOn, closePanel, deactivate, toggleTokenOverlay } = useDesignMode();

  function inspect() {
    closePanel();
    toggleTokenOverlay();
  }

  return (
    <Row align="center" justify="space-between" style={styles.header}>
      <Pressable
        role="button"
        aria-label={isTokenOverlayOn ? 'Hide token overlays' : 'Show token overlays'}
        onPress={inspect}
        style={styles.inspect(isTokenOverlayOn)}
      >
        <Text fontGroup="knife" fontFamily="bodySemiBold" style={styles.inspectLabel(isTokenOverlayOn)}>
          {isTokenOverlayOn ? 'Inspecting' : 'Inspect'}
        </Text>
      </Pressable>
      <Pressable role="button" aria-label="Close design inspector" onPress={deactivate} style={styles.close}>
        <Text fontGroup="knife" style={styles.closeLabel}>
          ✕
        </Text>
      </Pressable>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  content: (isOpen: boolean) => ({
    flex: 1,
    // Its controls would still take the keyboard's focus while it is down.
    _web: { visibility: isOpen ? 'visible' : 'hidden', transition: `visibility ${timing.quick}ms` },
  }),
  header: {
    marginTop: space.S500,
    paddingTop: space.S200,
    paddingHorizontal: space.S400,
    paddingBottom: space.S100,
  },
  inspect: (isOn: boolean) => ({
    paddingHorizontal: space.S300,
    paddingVertical: space.S100,
    borderWidth: borderWidths[100],
    borderColor: colors.brandPrimary,
    borderRadius: radii[300],
    backgroundColor: isOn ? colors.brandPrimary : undefined,
  }),
  inspectLabel: (isOn: boolean) => ({ color: isOn ? colors.buttonPrimaryTextDefault : colors.brandPrimary }),
  close: { paddingHorizontal: space.S300, paddingVertical: space.S100 },
  closeLabel: { color: colors.textBody2 },
  tabs: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.graphicDividerSubtle },
  tab: {
    paddingVertical: space.S300,
    borderBottomWidth: borderWidths[200],
    borderColor: colors.brandPrimary,
  },
  tabLabel: { color: colors.brandPrimary },
}));
