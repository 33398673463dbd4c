import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { theme } from '@/design-system/tokens';

export function LoadingOverlayScreen() {
  return (
    <View testID="loading-overlay" style={styles.overlay}>
      <LoadingSpinner size="large" color={theme.colors.brandPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
