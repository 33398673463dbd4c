import { useSyncExternalStore } from 'react';
import { Modal, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { useBack } from '@/platform/system/back-button';

import { giveUpWaiting, isAnyoneWaiting, watchWaits } from './waits';

/** No route of its own: the screen below keeps the focus, and is not reported as viewed a second time. */
export function LoadingOverlay() {
  return useSyncExternalStore(watchWaits, isAnyoneWaiting) ? <Overlay /> : null;
}

function Overlay() {
  useBack(true, giveUpWaiting);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={giveUpWaiting}
    >
      <View testID="loading-overlay" style={styles.overlay}>
        <View style={styles.plate}>
          <LoadingSpinner size="large" color={({ colors }) => colors.brandPrimary} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  plate: { padding: space.S500, borderRadius: radii[500], backgroundColor: colors.brandPrimaryT4 },
}));
