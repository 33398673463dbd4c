import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { hasValidPriceQualifier, PRICE_COMING_SOON } from '@/features/listing/model';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { BuyingSchemeLabels } from './components/buying-scheme-labels';
import { getSpokenAttributes, PropertyAttributes } from './components/property-attributes';
import { LISTING_CARD_TEST_ID } from './test-ids';
import type { ListingCardInnerProps } from './types';

type Props = Pick<ListingCardInnerProps, 'listing' | 'handlePressListing'> & {
  size: 'large' | 'small';
  schemeLabels: readonly string[];
};

/** Price, title, address and rooms. For a keyboard or a screen reader, this is the button that opens the listing. */
export function CardSummary({ listing, size, schemeLabels, handlePressListing }: Props) {
  const { title, address, agent, attributes, pricing, sizeSqft, sizeSource } = listing;
  const showsSize = useIsFlagOn(AmplitudeFlag.SIZE_DISPLAY);
  const isLarge = size === 'large';

  const hasPrice = hasValidPriceQualifier(pricing.qualifierLabel);
  const qualifier = hasPrice ? pricing.qualifierLabel : '';
  const price = hasPrice ? pricing.label : PRICE_COMING_SOON;
  const priceGroup = isLarge ? 'plate' : 'whisk';

  const hasRooms = Boolean(attributes.bedrooms || attributes.bathrooms || attributes.livingRooms);
  const rooms = hasRooms ? { attributes, ...(showsSize && { sizeSqft, sizeSource }) } : undefined;
  const spokenRooms = rooms ? getSpokenAttributes(rooms) : [];
  const spoken = [`${qualifier} ${price}`.trim(), ...schemeLabels, title, address, ...spokenRooms];

  return (
    <Pressable
      role="button"
      aria-label={spoken.filter(Boolean).join(', ')}
      onPress={handlePressListing}
      style={styles.summary}
    >
      {qualifier ? (
        <Text fontGroup="fork" style={styles.quiet}>
          {qualifier}
        </Text>
      ) : null}
      <View style={styles.priceRow}>
        <Text fontGroup={hasPrice ? priceGroup : 'ladle'} fontFamily="bodySemiBold" style={styles.price}>
          {price}
        </Text>
        {isLarge && agent.logoUri ? (
          <Image
            source={agent.logoUri}
            contentFit="contain"
            testID={LISTING_CARD_TEST_ID.agentLogo}
            style={styles.logo}
          />
        ) : null}
      </View>
      {schemeLabels.length > 0 && <BuyingSchemeLabels labels={schemeLabels} />}
      {title ? (
        <Text fontGroup={isLarge ? 'whisk' : 'fork'} fontFamily="bodySemiBold">
          {title}
        </Text>
      ) : null}
      {isLarge && address ? (
        <Text fontGroup="fork" style={styles.quiet}>
          {address}
        </Text>
      ) : null}
      {rooms && (
        <PropertyAttributes
          {...rooms}
          size={size}
          iconSize={isLarge ? sizes.iconSizeMedium : sizes.iconSizeSmall}
          style={styles.rooms}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  summary: {
    borderRadius: theme.radii[300],
  },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: theme.space.S300 },
  price: { flex: 1 },
  logo: { width: theme.sizes.L600, height: theme.sizes.L100, borderRadius: theme.radii[300] },
  quiet: { color: theme.colors.textBody2 },
  rooms: { marginTop: theme.space.S300 },
}));
