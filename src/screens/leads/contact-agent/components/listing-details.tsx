/*
 * Draws the top of the contact form: a banner with the listing's image, then a block that names
 * the agent and the home. It holds no state; the values all come from the listing it is handed, so
 * a newer price shows as soon as the parent passes one.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import type { ContactAgentRouteParams } from '@/navigation';

import { Banner, Block } from '../../frame';
import { CONTACT_AGENT_SCREEN_LISTING_DETAILS_TEST_ID as TEST_ID } from '../test-ids';

type Props = { listing: ContactAgentRouteParams; testID: string };

/** Whom the user is about to write to, and about which home. */
export function ListingDetails({ listing: { image, agent, pricing, title, displayAddress }, testID }: Props) {
  // Without pricing the price's Text is still drawn, only empty. An absent or empty address takes
  // its Text away altogether.
  return (
    <View testID={testID}>
      <Banner
        listingImage={image}
        testID={TEST_ID.listingBanner}
        placeholderTestID={TEST_ID.listingDefaultBanner}
      />
      <Block>
        <View style={styles.facts}>
          <View>
            <Text fontFamily="bodySemiBold">You are contacting</Text>
            <Text testID={TEST_ID.agentName}>{agent}</Text>
          </View>
          <View>
            <Text fontFamily="bodySemiBold">About</Text>
            <Text testID={TEST_ID.listingPrice} fontGroup="mug" fontFamily="bodySemiBold">
              {pricing?.label}
            </Text>
            <Text testID={TEST_ID.listingTitle} fontFamily="bodySemiBold">
              {title}
            </Text>
            {displayAddress ? <Text testID={TEST_ID.listingAddress}>{displayAddress}</Text> : null}
          </View>
        </View>
      </Block>
    </View>
  );
}

/**
 * The border closes the facts off from the form, which the screen draws in the block below.
 */
const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  facts: {
    gap: space.S400,
    paddingVertical: space.S400,
    borderBottomWidth: borderWidths[100],
    borderBottomColor: colors.graphicDividerSubtle,
  },
}));
