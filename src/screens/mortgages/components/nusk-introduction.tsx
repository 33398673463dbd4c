import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Logo } from '@/design-system/logo';
import { Pill } from '@/design-system/pill';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { space } from '@/design-system/tokens';

const NUSK_ICON_SIZE = 120;

const LIST_ITEMS = [
  { title: 'Whole of market comparison', subtitle: '70+ lenders and 10,000+ products' },
  { title: 'Online and easy', subtitle: 'No need to leave the sofa' },
  { title: 'Totally free', subtitle: 'Nusk won’t charge you a penny' },
];

/** Who the broker is and what it offers: the top of each card that hands over to it. */
export function NuskIntroduction() {
  return (
    <>
      <Row align="center" justify="space-between">
        <Logo
          testID="nusk-logo"
          name="nuskLogo"
          width={NUSK_ICON_SIZE}
          height={space.M100}
          preserveAspectRatio="xMinYMid"
        />
        <Pill label="Free" fontGroup="fork" style={styles.badge} labelStyle={styles.badgeLabel} />
      </Row>
      <Column gap="S200">
        <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold">
          Take the hassle out of remortgaging, with Nusk
        </Text>
        <Text fontGroup="whisk">
          Nusk are an award-winning, whole-of-market mortgage broker and part of the Quarvo family.
        </Text>
      </Column>
      {LIST_ITEMS.map((item) => (
        <Benefit key={item.title} testID="list-item" icon="circleTick" {...item} />
      ))}
    </>
  );
}

type BenefitProps = { icon: IconName; title: string; subtitle: string; testID?: string };

export function Benefit({ icon, title, subtitle, testID }: BenefitProps) {
  const { colors, sizes } = useTheme();

  return (
    <Row testID={testID} gap="S300">
      <Column marginTop="S060">
        <Icon name={icon} size={sizes.iconSizeMedium} color={colors.brandPrimary} />
      </Column>
      <Column flex={1}>
        <Text fontGroup="whisk" fontFamily="bodySemiBold">
          {title}
        </Text>
        <Text>{subtitle}</Text>
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors }) => ({
  badge: {
    alignSelf: 'center',
    borderWidth: borderWidths[200],
    borderColor: colors.palette.blueDark,
    backgroundColor: colors.badgeLevel1Background,
  },
  badgeLabel: { color: colors.badgeLevel1Text },
}));
