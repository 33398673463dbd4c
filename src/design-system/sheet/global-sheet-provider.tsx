import { useEffect, useMemo, useRef, useState, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { BLOCK_KEYS } from '@/platform/ui/keys';
import { leadReaderOutOfSheet } from '@/platform/ui/screen-reader';
import { noteContentChange } from '@/utils/second-tap';

import { GlobalSheetContext } from './global-sheet-context';
import { isSheetOpen, openSheet } from './open-sheet';
import type { SheetHostProps, SheetManager, SheetRequest, SheetTable } from './types';

type Props = {
  sheets: Partial<SheetTable>;
  /** Draws the open sheet. It is handed in because the sheet kit is large, and the app starts without it. */
  Host: ComponentType<SheetHostProps>;
  children: ReactNode;
};

export function GlobalSheetProvider({ sheets, Host, children }: Props) {
  const [shown, setShown] = useState<{ request: SheetRequest; isClosing: boolean } | null>(null);
  const latest = useRef<SheetRequest | null>(null);
  const opened = useRef(0);

  const manager = useMemo<SheetManager>(
    () => ({
      showSheet: (id, options, onHide) => {
        opened.current += 1;
        const request = { key: opened.current, id, ...options, onHide };
        latest.current = request;
        openSheet.current = request;
        setShown({ request, isClosing: false });
      },
      hideSheet: () => {
        openSheet.current = null;
        setShown((current) => current && { ...current, isClosing: true });
      },
    }),
    [],
  );

  // Android may renew the window while the app runs on.
  useEffect(() => {
    return () => {
      openSheet.current = null;
    };
  }, []);

  const handleClosed = (request: SheetRequest) => {
    if (latest.current !== request) return;
    // Cleared first, so that `onHide` may open the next sheet.
    latest.current = null;
    noteContentChange();
    openSheet.current = null;
    setShown(null);
    request.onHide?.();
    leadReaderOutOfSheet(isSheetOpen);
  };

  return (
    <GlobalSheetContext value={manager}>
      <View
        {...(shown && BLOCK_KEYS)}
        style={styles.screens}
        aria-hidden={shown !== null}
        collapsable={false}
      >
        {children}
      </View>
      {shown && (
        // Over the screens, so that a host whose code is still on its way does not squeeze them.
        <View testID="sheet" pointerEvents="box-none" style={styles.layer}>
          <Host {...shown} definition={sheets[shown.request.id]} onClosed={handleClosed} />
        </View>
      )}
    </GlobalSheetContext>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  layer: { position: 'absolute', inset: 0 },
});
