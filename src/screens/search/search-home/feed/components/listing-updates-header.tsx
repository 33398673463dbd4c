import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { FoldsAtTop } from '@/design-system/drawer';
import { Pill } from '@/design-system/pill';
import { Text } from '@/design-system/text';

const MAX_HEIGHT = 200;

export function ListingUpdatesHeader({ animatedPosition }: { animatedPosition: SharedValue<number> }) {
  return (
    <FoldsAtTop position={animatedPosition} maxHeight={MAX_HEIGHT}>
      <View style={styles.header}>
        <Pill
          label="For you"
          fontGroup="spoon"
          fontFamily="bodySemiBold"
          style={styles.badge}
          labelStyle={styles.label}
        />
        <Text fontGroup="fork" align="center">
          Keeping your search a step ahead
        </Text>
      </View>
    </FoldsAtTop>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  header: { gap: space.S100, paddingTop: space.S200 },
  badge: {
    alignSelf: 'center',
    paddingVertical: space.S100,
    backgroundColor: colors.graphicBannerBrandBackgroundDefault,
  },
  // The badge is pale in both themes.
  label: { color: colors.palette.purpleDark },
}));
