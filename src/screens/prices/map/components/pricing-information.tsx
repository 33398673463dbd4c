import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import type { ColorToken } from '@/design-system/tokens';
import { formatKnownPrice, getLastSale, type PropertyCardModel } from '@/features/property/model';
import { navigate, SCREEN } from '@/navigation';

import { getMarketStatus, getMarketStatusText, type MarketStatus } from '../market-status';

const INDICATORS: Record<MarketStatus | 'estimate', { name: string; color: ColorToken }> = {
  sold: { name: 'sold', color: 'pinSoldBackgroundActive' },
  live: { name: 'live', color: 'graphicBuying' },
  offMarket: { name: 'off-market', color: 'graphicBackgroundAccent' },
  noHistory: { name: 'no-history', color: 'graphicBackgroundAccent' },
  estimate: { name: 'estimate', color: 'brandPrimaryT0' },
};

/** An estimate that has failed is undefined. */
function getEstimateText(estimate: number | null | undefined): string {
  if (estimate === undefined) return 'Can’t load estimate';
  return estimate ? 'Current estimate' : 'No estimate data';
}

type Props = {
  property: PropertyCardModel;
  /** The listing under which the property is for sale now. */
  saleListing?: { listingId: string | null; price: number | null };
  priceTextSize?: 'large' | 'small';
};

/** The last sale beside the estimate or, for a property that is for sale, the way to its listing. */
export function PricingInformation({ property, saleListing, priceTextSize = 'large' }: Props) {
  const lastSale = getLastSale(property);
  const { saleEstimate } = property;
  const estimate = saleEstimate && saleEstimate.currentPrice;
  const isLive = saleListing !== undefined;

  const market = (
    <StatusBlock
      status={getMarketStatus(isLive, lastSale)}
      text={getMarketStatusText(isLive, lastSale)}
      price={(saleListing ?? lastSale)?.price}
      size={priceTextSize}
    />
  );

  if (saleListing) {
    const { listingId } = saleListing;
    return (
      <Pressable
        role="button"
        disabled={!listingId}
        onPress={() => navigate(SCREEN.LISTING_DETAILS, { listingId: String(listingId) })}
        style={styles.live}
      >
        {market}
        <Text fontFamily="bodySemiBold">View listing</Text>
        <Icon name="arrowRight" />
      </Pressable>
    );
  }

  return (
    <Row gap="S200">
      {market}
      <StatusBlock status="estimate" text={getEstimateText(estimate)} price={estimate} size={priceTextSize} />
    </Row>
  );
}

type BlockProps = {
  status: keyof typeof INDICATORS;
  text: string;
  price: number | null | undefined;
  size: Props['priceTextSize'];
};

function StatusBlock({ status, text, price, size }: BlockProps) {
  const { name, color } = INDICATORS[status];

  return (
    <View
      importantForAccessibility="no"
      testID={`${name}-property-info-market-status-indicator`}
      style={styles.block(color)}
    >
      <Text fontGroup="fork" style={styles.caption}>
        {text}
      </Text>
      <Text fontGroup={size === 'small' ? 'ladle' : 'mug'} fontFamily="bodySemiBold">
        {formatKnownPrice(price)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  live: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S200,
    paddingHorizontal: space.S300,
    paddingVertical: space.S200,
    borderRadius: radii[300],
    backgroundColor: colors.graphicBackgroundAccent,
  },
  block: (color: ColorToken) => ({
    flex: 1,
    paddingLeft: space.S200,
    borderLeftWidth: borderWidths[200],
    borderLeftColor: colors[color],
  }),
  caption: { color: colors.textBody2 },
}));
