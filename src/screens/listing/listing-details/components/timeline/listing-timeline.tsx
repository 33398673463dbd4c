/*
 * Draws the property timeline as rows, each with a badge on a rail at the left and the event's
 * details at the right. The items arrive sorted and ready to print, so the code here only decides
 * which parts of a row appear. `TimelineRow` leaves the price difference to `PriceChange` and the
 * photos to `ListingTimelineImages`, and either may draw nothing.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';

import { TitledSection } from '../titled-section';
import { ListingTimelineImages } from './listing-timeline-images';
import { getItemKey, type ListingTimelineItem } from './timeline-items';

/**
 * Fixed, so that badges and connecting lines stand in one column whatever the badge says.
 */
const BADGE_WIDTH = 86;
const CHANGE_COLORS = { background: '#e6fafa', text: '#236184' };

/**
 * Draws items in the order given and needs their keys to be unique, both of which
 * `getTimelineItems` provides. An empty list leaves the title alone.
 */
export function ListingTimeline({ items }: { items: readonly ListingTimelineItem[] }) {
  return (
    <TitledSection title="Property timeline">
      {items.map((item, index) => (
        <TimelineRow key={getItemKey(item)} item={item} isLast={index === items.length - 1} />
      ))}
    </TitledSection>
  );
}

/**
 * The space between rows is padding inside the row, so that the line on the rail can run on to the
 * next badge. The last row has neither.
 */
function TimelineRow({ item, isLast }: { item: ListingTimelineItem; isLast: boolean }) {
  // Price changes and sales carry no amenities, hence the default.
  const { type, date, price, change, amenities = [], images } = item;

  return (
    <Row testID="timeline-item" gap="S300">
      <View style={styles.rail}>
        <View style={styles.badge}>
          <Text fontGroup="fork" align="center" maxFontSizeMultiplier={1.2} style={styles.badgeText}>
            {type}
          </Text>
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.details, !isLast && styles.spaced]}>
        <Row justify="space-between" gap="S200">
          <Text fontFamily="bodySemiBold" style={styles.date}>
            {date}
          </Text>
          <Text fontFamily="bodySemiBold" align="right">
            {price}
          </Text>
        </Row>
        {change && <PriceChange {...change} />}
        {amenities.length > 0 && (
          <View style={styles.amenities}>
            {amenities.map(({ icon, text }) => (
              <Row key={icon} align="center" gap="S100">
                <Icon name={icon} />
                <Text fontGroup="fork">{text}</Text>
              </Row>
            ))}
          </View>
        )}
        {images && <ListingTimelineImages images={images} />}
      </View>
    </Row>
  );
}

/**
 * A sale at an unchanged price has a `change` whose fields are all undefined. Returning null then
 * avoids an empty coloured pill. A percentage without an icon or price is not shown either.
 */
function PriceChange({ icon, price, percentage }: NonNullable<ListingTimelineItem['change']>) {
  if (!icon && !price) return null;

  return (
    <View style={styles.change}>
      {icon && <Icon name={icon} size={sizes.S200} color={CHANGE_COLORS.text} />}
      {price ? (
        <Text fontGroup="spoon" fontFamily="bodySemiBold" align="right" style={styles.changeText}>
          {percentage ? `${price} ${percentage}` : price}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The rail centres its children, so the badge has to stretch itself to fill the width.
 */
const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  rail: { width: BADGE_WIDTH, alignItems: 'center' },
  badge: {
    alignSelf: 'stretch',
    paddingVertical: space.S060,
    borderWidth: borderWidths[100],
    borderColor: colors.badgeLevel3Border,
    borderRadius: radii.badge,
    backgroundColor: colors.badgeLevel3Background,
  },
  badgeText: { color: colors.badgeLevel3Text },
  line: { flex: 1, width: borderWidths[100], backgroundColor: colors.graphicDividerSubtle },
  details: { flex: 1, gap: space.S100 },
  spaced: { paddingBottom: space.S500 },
  date: { flexShrink: 1 },
  amenities: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.S300, rowGap: space.S100 },
  change: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S100,
    paddingHorizontal: space.S100 + space.S060,
    paddingVertical: space.S060,
    borderRadius: radii[300],
    backgroundColor: CHANGE_COLORS.background,
  },
  changeText: { flexShrink: 1, color: CHANGE_COLORS.text },
}));
