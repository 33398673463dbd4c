import { StyleSheet } from 'react-native-unistyles';

import { Carousel } from '@/design-system/carousel';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { sizes } from '@/design-system/tokens';
import { PHOTO_COUNTER_PROPS, PropertyAttributes } from '@/features/listing/card';

import { formatLifeCycleStatus } from '../model/recently-sold';
import { NewsfeedCard, type CardProps } from './newsfeed-card';
import { Caption, Highlight } from './text-parts';

const LISTING_FRAME = { subtitle: 'Similar to your home', actionLabel: 'View listing' };

export function NewListingCard(props: CardProps<'new_listing'>) {
  return (
    <NewsfeedCard {...props} {...LISTING_FRAME} icon="announcement" tone="pink" title="New to market">
      <ListingBody {...props} />
    </NewsfeedCard>
  );
}

export function RecentlySoldCard(props: CardProps<'recently_sold'>) {
  const title = `${formatLifeCycleStatus(props.card.lifeCycleStatus)} in your area`;

  return (
    <NewsfeedCard {...props} {...LISTING_FRAME} icon="propertyForSale" tone="peach" title={title}>
      <ListingBody {...props} />
    </NewsfeedCard>
  );
}

function ListingBody({ card, onPress }: CardProps<'new_listing' | 'recently_sold'>) {
  return (
    <>
      <Carousel uris={card.imageUris} counterProps={PHOTO_COUNTER_PROPS} onPress={onPress} />
      <Pressable role="button" focusRing="inside" onPress={onPress} style={styles.summary}>
        <Column>
          {card.type === 'recently_sold' && <Caption>Asking price</Caption>}
          <Row align="center" justify="space-between">
            <Highlight fontGroup="plate">{card.priceLabel}</Highlight>
            {card.agentLogoUri ? (
              <Image source={card.agentLogoUri} contentFit="contain" style={styles.logo} />
            ) : null}
          </Row>
          <Caption fontGroup="fork">{card.address}</Caption>
        </Column>
        <PropertyAttributes attributes={card} iconSize={sizes.iconSizeMedium} />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  summary: { gap: space.S300, padding: space.S400, paddingTop: space.S300 },
  logo: { width: sizes.L100, height: sizes.L100 },
}));
