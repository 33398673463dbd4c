import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';

export function AvailableSavingsButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  return (
    <Pressable
      testID={testID}
      role="button"
      accessibilityHint="Scrolls down to the available savings section"
      hitSlop={space.S200}
      onPress={onPress}
      style={styles.tag}
    >
      <Text fontGroup="fork">Available savings</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  tag: {
    marginVertical: space.S060,
    paddingHorizontal: space.S200,
    paddingVertical: space.S100,
    borderWidth: borderWidths[100],
    borderColor: colors.tagBorderDefault,
    borderRadius: radii.tag,
    backgroundColor: colors.tagBackgroundDefault,
  },
}));
