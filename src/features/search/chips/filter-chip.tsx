import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable, DeferPresses } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { space } from '@/design-system/tokens';

const HIT_SLOP = { top: space.S200, bottom: space.S200 };

type Props = {
  label: string;
  accessibilityHint: string;
  onPress: () => void;
  onClose?: () => void;
  testID: string;
};

/** Two buttons side by side that look like one, so that a screen reader reaches both. */
export function FilterChip({ label, accessibilityHint, onPress, onClose, testID }: Props) {
  const { colors, sizes } = useTheme();

  return (
    <View style={styles.chip}>
      <Pressable
        testID={testID}
        role="button"
        aria-label="Filters"
        aria-valuetext={label}
        accessibilityHint={accessibilityHint}
        hitSlop={HIT_SLOP}
        onPress={onPress}
        style={[styles.body, onClose && styles.bodyBeforeClose]}
      >
        <Text fontGroup="fork" fontFamily="bodySemiBold" numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </Pressable>
      {onClose && (
        // It leads nowhere, and so has nothing to wait for.
        <DeferPresses when={false}>
          <Pressable
            testID={`${testID}-close`}
            role="button"
            aria-label={`Remove ${label}`}
            hitSlop={HIT_SLOP}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="close" size={sizes.M200} color={colors.background} />
          </Pressable>
        </DeferPresses>
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  chip: {
    minHeight: theme.sizes.buttonHeightSmall,
    // A long list of keywords must not push its own close button out of sight.
    maxWidth: theme.sizes.XL300,
    flexDirection: 'row',
    borderRadius: theme.radii[300],
    backgroundColor: theme.colors.graphicIconsDefault,
  },
  body: { flexShrink: 1, justifyContent: 'center', paddingHorizontal: theme.space.S300 },
  bodyBeforeClose: { paddingRight: 0 },
  label: { color: theme.colors.background },
  close: { justifyContent: 'center', paddingHorizontal: theme.space.S100 },
}));
