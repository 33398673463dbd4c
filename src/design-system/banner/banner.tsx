import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { DEFAULT_ICON_SIZE, Icon, type IconName } from '@/design-system/icon';
import { colorToken, LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

const BANNER_TEST_IDS = { container: 'banner-container', icon: 'banner-icon' } as const;

/** Each ground with the colour that can be read on it. All of them are the same in both themes. */
const LOOKS = {
  information: { background: 'feedbackInformationBackground', content: 'badgeLevel2Text' },
  neutral: { background: 'feedbackNeutralBackground', content: 'feedbackNeutralGraphic' },
  neutralContrast: {
    background: 'feedbackNeutralContrastBackground',
    content: 'feedbackNeutralContrastGraphic',
  },
} as const;

type Props = { text: string; icon: IconName; variant?: keyof typeof LOOKS };

export function Banner({ text, icon, variant = 'information' }: Props) {
  const { colors, radii, space } = useTheme();
  const background = colors[LOOKS[variant].background];
  const color = colors[LOOKS[variant].content];

  const inspectionLayer = useInspectionLayer('Banner', () => [
    colorToken(background),
    colorToken(color),
    { category: 'radii', name: '100', value: radii[100] },
    { category: 'space', name: 'S200', value: space.S200 },
    { category: 'space', name: 'S300', value: space.S300 },
    { category: 'space', name: 'S400', value: space.S400 },
    { category: 'sizes', name: 'icon', value: DEFAULT_ICON_SIZE },
    { category: 'fontGroups', name: 'ladle', value: 'fontGroups.ladle' },
  ]);

  return (
    <View role="alert">
      <LineageProvider name="Banner">
        <Row
          testID={BANNER_TEST_IDS.container}
          align="flex-start"
          gap="S200"
          paddingVertical="S300"
          paddingHorizontal="S400"
          style={styles.strip(background)}
        >
          <Icon name={icon} color={color} testID={BANNER_TEST_IDS.icon} />
          <Text style={styles.text(color)}>{text}</Text>
        </Row>
      </LineageProvider>
      {inspectionLayer}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  strip: (backgroundColor: string) => ({ borderRadius: theme.radii[100], backgroundColor }),
  text: (color: string) => ({ flex: 1, color }),
}));
