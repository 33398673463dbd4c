import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { Pill } from '@/design-system/pill';
import { Text } from '@/design-system/text';

const SECTION_HEADER_TEST_IDS = {
  root: 'section-header',
  title: 'section-header-title',
  subtitle: 'section-header-subtitle',
  badge: 'section-header-badge',
  rightAction: 'section-header-right-action',
} as const;

type Props = {
  title: string;
  /** As of `Text`, for the title. */
  isReadNext?: boolean;
  subtitle?: string;
  badge?: string;
  rightAction?: { label: string; onPress: () => void; testID?: string; accessibilityLabel?: string };
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function SectionHeader({
  title,
  isReadNext,
  subtitle,
  badge,
  rightAction,
  testID = SECTION_HEADER_TEST_IDS.root,
  style,
}: Props) {
  return (
    <View testID={testID} style={[styles.root, style]}>
      {badge ? (
        <Pill label={badge} withBorder testID={SECTION_HEADER_TEST_IDS.badge} style={styles.badge} />
      ) : null}
      <Row align="center" justify="space-between">
        <View style={styles.titles}>
          <Text
            testID={SECTION_HEADER_TEST_IDS.title}
            isReadNext={isReadNext}
            role="heading"
            fontGroup="plate"
            fontFamily="bodySemiBold"
          >
            {title}
          </Text>
          {subtitle ? (
            <Text testID={SECTION_HEADER_TEST_IDS.subtitle} style={styles.subtitle}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        {rightAction && (
          <Button
            variant="unfilled"
            size="small"
            testID={rightAction.testID ?? SECTION_HEADER_TEST_IDS.rightAction}
            accessibilityLabel={rightAction.accessibilityLabel ?? rightAction.label}
            onPress={rightAction.onPress}
          >
            {rightAction.label}
          </Button>
        )}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  root: { paddingVertical: theme.space.S200 },
  badge: { marginBottom: theme.space.S200 },
  titles: { flexShrink: 1 },
  subtitle: { color: theme.colors.inputTextPlaceholder },
}));
