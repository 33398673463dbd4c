import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { theme } from '@/design-system/tokens';
import { goBack } from '@/navigation';
import { useBack } from '@/platform/system/back-button';

export function LoadingOverlayScreen() {
  // Nobody is locked in when an answer never comes.
  useBack(useIsFocused(), goBack);

  return (
    <View testID="loading-overlay" style={styles.overlay}>
      <View style={styles.plate}>
        <LoadingSpinner size="large" color={theme.colors.brandPrimary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  plate: { padding: space.S500, borderRadius: radii[500], backgroundColor: colors.graphicBackgroundDefault },
}));
