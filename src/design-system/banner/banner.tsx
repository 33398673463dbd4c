import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { DEFAULT_ICON_SIZE, Icon, type IconName } from '@/design-system/icon';
import { colorToken, LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

const BANNER_TEST_IDS = { container: 'banner-container', icon: 'banner-icon' } as const;

type Props = {
  text: string;
  icon: IconName;
  backgroundColor?: string;
  iconColor?: string;
  textColor?: string;
};

export function Banner({ text, icon, backgroundColor, iconColor, textColor }: Props) {
  const { colors, radii, space } = useTheme();
  const background = backgroundColor ?? colors.feedbackInformationBackground;
  const graphicColor = iconColor ?? colors.badgeLevel2Text;

  const inspectionLayer = useInspectionLayer('Banner', () => [
    colorToken(background),
    colorToken(graphicColor),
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
          <Icon name={icon} color={graphicColor} testID={BANNER_TEST_IDS.icon} />
          <Text style={styles.text(textColor)}>{text}</Text>
        </Row>
      </LineageProvider>
      {inspectionLayer}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  strip: (backgroundColor: string) => ({ borderRadius: theme.radii[100], backgroundColor }),
  text: (color?: string) => ({ flex: 1, color: color ?? theme.colors.badgeLevel2Text }),
}));
