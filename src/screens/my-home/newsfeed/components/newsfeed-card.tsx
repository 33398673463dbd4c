import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { palette, sizes } from '@/design-system/tokens';

import { formatRelativeDate } from '../model/dates';
import type { CardType, NewsfeedCardModel } from '../model/types';
import { Caption } from './text-parts';

const BADGE_SIZE = 36;

/** The icon's colour and its disc's. */
const TONES = {
  purple: [palette.purpleMid, palette.purpleT4],
  blue: [palette.blue, palette.blueT3],
  green: [palette.green, palette.greenT3],
  peach: [palette.brown, palette.brownT4],
  pink: [palette.maroon, palette.maroonT4],
} as const;

export type CardProps<Type extends CardType> = { card: NewsfeedCardModel<Type>; onPress: () => void };

type Props = CardProps<CardType> & {
  icon: IconName;
  tone: keyof typeof TONES;
  title: string;
  subtitle?: string;
  actionLabel: string;
  actionIcon?: IconName;
  children: ReactNode;
};

/** The frame of every card: what it is and when it came, its body, and the way on. */
export function NewsfeedCard(props: Props) {
  const { card, icon, tone, title, subtitle, actionLabel, actionIcon = 'arrowRight', onPress } = props;
  const [iconColor, backgroundColor] = TONES[tone];

  return (
    <View importantForAccessibility="no" testID={`newsfeed-card-${card.type}`} style={styles.frame}>
      <View style={styles.header}>
        <View style={[styles.badge, { backgroundColor }]}>
          <Icon name={icon} size={sizes.iconSizeSmall} color={iconColor} />
        </View>
        <Column flex={1}>
          <Text role="heading" fontGroup="fork" fontFamily="bodySemiBold" numberOfLines={1}>
            {title}
          </Text>
          {subtitle ? <Caption>{subtitle}</Caption> : null}
        </Column>
        <Caption>{formatRelativeDate(card.publishDate)}</Caption>
      </View>
      {props.children}
      <Pressable
        role="button"
        aria-label={actionLabel}
        focusRing="inside"
        onPress={onPress}
        style={styles.footer}
      >
        <Text fontGroup="fork" fontFamily="bodySemiBold">
          {actionLabel}
        </Text>
        <Icon name={actionIcon} size={sizes.iconSizeSmall} />
      </Pressable>
    </View>
  );
}

export function NewsfeedCardSkeleton({ bodyHeight }: { bodyHeight: number }) {
  return (
    <View style={styles.frame}>
      <View style={styles.header}>
        <Skeleton width={BADGE_SIZE} height={BADGE_SIZE} style={styles.round} />
        <Column flex={1}>
          <Skeleton width="60%" height={16} />
        </Column>
        <Skeleton width={48} height={12} />
      </View>
      <Skeleton width="auto" height={bodyHeight} />
      <View style={styles.footer}>
        <Skeleton width={140} height={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  frame: {
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S300,
    paddingVertical: space.S300,
    paddingHorizontal: space.S400,
    borderBottomWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
  },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
  },
  round: { borderRadius: radii.pill },
  footer: {
    minHeight: sizes.L200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.S200,
    borderTopWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
  },
}));
