import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { FoldsAtTop } from '@/design-system/drawer';
import { Icon } from '@/design-system/icon';
import { Pill } from '@/design-system/pill';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

const MAX_HEIGHT = 200;
const FILTER_ICON_SIZE = 30;
const FILTER_HIT_SLOP = 8;

type Props = { animatedPosition: SharedValue<number>; onPressFilter?: () => void };

export function ListingUpdatesHeader({ animatedPosition, onPressFilter }: Props) {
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
        {onPressFilter && (
          <Pressable
            testID="search-preferences-filter-button"
            role="button"
            aria-label="Edit search preferences"
            accessibilityHint="Navigates to search preferences"
            hitSlop={FILTER_HIT_SLOP}
            onPress={onPressFilter}
            style={styles.filter}
          >
            <Icon name="filters" size={FILTER_ICON_SIZE} />
          </Pressable>
        )}
      </View>
    </FoldsAtTop>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  header: { gap: space.S100, paddingTop: space.S200 },
  filter: { position: 'absolute', top: space.S400, right: space.S400 },
  badge: {
    alignSelf: 'center',
    paddingVertical: space.S100,
    backgroundColor: colors.graphicBannerBrandBackgroundDefault,
  },
  // The badge is pale in both themes.
  label: { color: colors.palette.purpleDark },
}));
