import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Text } from '@/design-system/text';
import { fontGroups } from '@/design-system/tokens';

const HIGHLIGHTS_TEST_ID = {
  outerContainer: 'outerContainer',
  container: 'container',
  icon: 'icon',
  text: 'text',
} as const;

type Props = { highlights: readonly string[]; style?: StyleProp<ViewStyle> };

export function Highlights({ highlights, style }: Props) {
  const texts = highlights.filter(Boolean);
  if (texts.length === 0) return null;

  return (
    <View testID={HIGHLIGHTS_TEST_ID.outerContainer} style={[styles.list, style]}>
      {texts.map((text, index) => (
        <View key={index} testID={HIGHLIGHTS_TEST_ID.container} style={styles.row}>
          <Icon name="tick" size={fontGroups.fork.lineHeight} testID={HIGHLIGHTS_TEST_ID.icon} />
          <Text fontGroup="fork" testID={HIGHLIGHTS_TEST_ID.text} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.space.S200 },
  row: { flexDirection: 'row', gap: theme.space.S200 },
  text: { flex: 1 },
}));
