/*
 * Turns a listing's price history and its property's history into one list of timeline items with
 * texts ready to print. Each of the four sources has its own converter, which passes its events
 * through `dated` and gives undefined for those that cannot be shown. `getTimelineItems` then
 * joins the results, drops the gaps, sorts by month and removes repeats.
 */
import type { IconName } from '@/design-system/icon';
import type { HistoryFragment } from '@/graphql';
import { formatNumberWithComma, formatPrice } from '@/utils/format';
import { DATE_FORMAT, formatDate, tryParseDate } from '@/utils/format-date';
import { compact, uniqBy } from '@/utils/list';

import type { ListingDetails } from '../../listing-details';

type PriceHistory = ListingDetails['priceHistory'];
type History = HistoryFragment['history'] | undefined;

export type TimelineImages = { thumbnail: { src: string; text?: string }[]; gallery: { src: string }[] };

export type ListingTimelineItem = {
  type: 'Listed' | 'Sold' | 'Increased' | 'Reduced';
  /** "March 2024". */
  date: string;
  /** The same month as a number that grows with time. */
  month: number;
  price: string;
  amenities?: { text: string; icon: IconName }[];
  images?: TimelineImages;
  change?: { icon?: 'arrowUp' | 'arrowDown'; price?: string; percentage?: string };
};

/**
 * The order here is the order in which rooms are listed.
 */
const ROOMS = [
  { field: 'bedrooms', icon: 'bed', noun: 'bed' },
  { field: 'bathrooms', icon: 'bath', noun: 'bath' },
  { field: 'livingRooms', icon: 'living', noun: 'reception' },
] as const;

/** Nothing for an event whose date is missing or cannot be read. */
function dated(
  isoDate: string | null | undefined,
  item: Omit<ListingTimelineItem, 'date' | 'month'>,
): ListingTimelineItem | undefined {
  const day = tryParseDate(isoDate);
  if (!day) return undefined;
  // `getMonth` counts from 0, so March 2024 becomes 2024 * 12 + 2 = 24290, and December and the
  // January after it differ by 1.
  const month = day.getFullYear() * 12 + day.getMonth();
  return { ...item, month, date: formatDate(day, DATE_FORMAT.LONG_MONTH_YEAR) };
}

/**
 * Down wins when both flags are set.
 */
function getArrow(isUp: boolean, isDown: boolean) {
  if (isDown) return 'arrowDown';
  return isUp ? 'arrowUp' : undefined;
}

/** To the nearest tenth; halves go away from zero, which `Math.round` does for positive numbers only. */
const formatPercentage = (value: number) =>
  formatNumberWithComma((Math.sign(value) * Math.round(Math.abs(value) * 10)) / 10);

const getPriceChanges = (priceHistory: PriceHistory) =>
  compact(priceHistory?.priceChanges).map((change) =>
    dated(change.priceChangeDate, {
      type: change.isPriceIncrease ? 'Increased' : 'Reduced',
      price: change.priceLabel,
      change: {
        icon: getArrow(change.isPriceIncrease, change.isPriceDrop),
        price: change.priceChangeLabel,
        percentage: change.percentageChangeLabel ? `(${change.percentageChangeLabel}%)` : undefined,
      },
    }),
  );

function getFirstPublished(priceHistory: PriceHistory) {
  const { firstPublishedDate, priceLabel } = priceHistory?.firstPublished ?? {};
  return priceLabel ? dated(firstPublishedDate, { type: 'Listed', price: priceLabel }) : undefined;
}

const getHistoricSales = (history: History) =>
  compact(history?.historicSales).map(({ date, price, numericChange, percentageChange }) => {
    // Drops a price of 0 as well as a missing one.
    if (!price) return undefined;
    // A missing difference counts as 0 and gives no arrow and no amount. The percentage is judged
    // separately.
    const difference = numericChange ?? 0;
    const change = {
      icon: getArrow(difference > 0, difference < 0),
      price: difference ? formatPrice(difference) : undefined,
      percentage: percentageChange ? `(${formatPercentage(percentageChange)}%)` : undefined,
    } as const;
    return dated(date, { type: 'Sold', price: formatPrice(price), change });
  });

const getHistoricListings = (history: History) =>
  compact(history?.historicListings).map(({ date, price, attributes, images }) => {
    if (!price) return undefined;
    const amenities = ROOMS.flatMap(({ field, icon, noun }) => {
      // Rooms that are missing or number 0 are left out: 1 bedroom and 2 bathrooms give "1 bed"
      // and "2 baths".
      const count = attributes?.[field];
      return count ? [{ icon, text: `${count} ${noun}${count > 1 ? 's' : ''}` }] : [];
    });
    // Gaps go first, so that the counts are right and both lists below share their positions.
    const photos = compact(images);
    const thumbnail = photos.map(({ thumbnail: src }, index) => {
      const following = photos.length - index - 1;
      return { src, text: following > 0 ? `+${following}` : undefined };
    });
    const gallery = photos.map(({ large }) => ({ src: large }));
    return dated(date, {
      type: 'Listed',
      price: formatPrice(price),
      amenities,
      images: { thumbnail, gallery },
    });
  });

/**
 * Holds the month but not the day, so a first publication and a historic listing at the same price
 * in one month count as one event.
 */
export const getItemKey = ({ date, type, price }: ListingTimelineItem) => `${date}-${type}-${price}`;

/** Newest month first, each event once. Within a month the order below stays, and the first of two repeats wins. */
export function getTimelineItems(priceHistory: PriceHistory, history: History): ListingTimelineItem[] {
  // This order settles ties, because the sort is stable: within a month price changes precede the
  // first publication, then sales, then earlier listings.
  const items = compact([
    ...getPriceChanges(priceHistory),
    getFirstPublished(priceHistory),
    ...getHistoricSales(history),
    ...getHistoricListings(history),
  ]);
  items.sort((a, b) => b.month - a.month);
  // Also makes the keys unique, as the rows in `ListingTimeline` need.
  return uniqBy(items, getItemKey);
}
