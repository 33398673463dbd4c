import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { saveContactedListing } from '@/features/listing/model';
import { openAbove, SCREEN, useAppNavigation } from '@/navigation';
import { getSemanticScoreContextDim, trackEvent } from '@/services/analytics';

import { toContactAgentParams, type LeadListing } from './contact-agent-params';
import { startLead } from './start-lead';
import { useAgentNumber } from './use-agent-number';

const LISTING_LEAD_CTA_TEST_ID = {
  callButton: 'listing-details-screen-agent-call-button',
  emailButton: 'listing-details-screen-agent-email-button',
} as const;

type Props = {
  listing: LeadListing;
  featuredType?: string | null;
  semanticScore?: number | null;
};

type BarProps = {
  /** Loads the listing again. */
  onRetry?: () => void;
  testID?: string;
};

function getBranchNumber({ section, branchV2: branch }: LeadListing) {
  const lettingsNumber = section === 'to-rent' ? branch?.redirectLettingsPhone : undefined;
  return lettingsNumber || branch?.redirectPhone;
}

/** Call and Email along the bottom edge of a listing's screens. Without a branch there is nobody to ask. */
export function ListingLeadCTA({ onRetry, testID, ...props }: Props & BarProps) {
  const { branchV2 } = props.listing;
  if (branchV2 === null) return null;
  return (
    <Bar testID={testID}>
      {/* A branch that has failed is undefined. */}
      {branchV2 ? <LeadButtons {...props} /> : <BranchFailed onRetry={onRetry} />}
    </Bar>
  );
}

function Bar({ testID, children }: { testID?: string; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View testID={testID} style={[styles.bar, { paddingBottom: bottom || space.S400 }]}>
      <Container stretch={false} style={styles.row}>
        {children}
      </Container>
    </View>
  );
}

function BranchFailed({ onRetry }: Pick<BarProps, 'onRetry'>) {
  return (
    <>
      <Text role="alert" style={styles.failure}>
        We couldn’t load the agent’s details.
      </Text>
      {onRetry && (
        <Button variant="outlined" onPress={onRetry}>
          Try again
        </Button>
      )}
    </>
  );
}

function LeadButtons({ listing, featuredType, semanticScore }: Props) {
  const navigation = useAppNavigation();
  const { callAgent, status } = useAgentNumber();

  const params = { ...toContactAgentParams(listing), featuredType, semanticScore };
  const branchNumber = getBranchNumber(listing);
  const taxonomy = {
    ...params.analyticsTaxonomy,
    screen: 'listingDetailsPage',
    activity: 'listing_details',
    ecommerce_variant: featuredType,
    context_dim_2: getSemanticScoreContextDim(semanticScore),
  };

  // Returns no promise, or the button would ignore a new call while one that is no longer wanted is on its way.
  function call(defaultNumber: string) {
    void startLead('call', listing.listingId, (isWanted) => {
      saveContactedListing(listing.listingId);
      trackEvent({ eventName: 'Click Call Agent', taxonomy });
      return callAgent({
        defaultNumber,
        listingId: Number(listing.listingId),
        branchId: Number(params.branchId),
        ecommerceVariant: featuredType,
        isWanted,
      });
    });
  }

  function email() {
    void startLead('email', listing.listingId, async () => {
      trackEvent({ eventName: 'Click Email Agent', taxonomy });
      openAbove(navigation, SCREEN.CONTACT_AGENT, params);
    });
  }

  return (
    <>
      {branchNumber ? (
        <View style={styles.half}>
          <Button
            testID={LISTING_LEAD_CTA_TEST_ID.callButton}
            variant="outlined"
            startIcon="call"
            accessibilityLabel="Call agent"
            accessibilityHint="Fetches the agent phone number for this listing"
            loading={status === 'in-progress'}
            onPress={() => call(branchNumber)}
            style={styles.button}
          >
            Call
          </Button>
        </View>
      ) : null}
      <View style={styles.half}>
        <Button
          testID={LISTING_LEAD_CTA_TEST_ID.emailButton}
          startIcon="mail"
          accessibilityLabel="Email agent"
          accessibilityHint="Navigates to the agent contact form for this listing"
          onPress={email}
          style={styles.button}
        >
          {listing.section === 'new-homes' ? 'Enquire' : 'Email'}
        </Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  bar: {
    paddingTop: theme.space.S300,
    borderTopWidth: theme.borderWidths[100],
    borderTopColor: theme.colors.graphicDividerSubtle,
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
  row: { flexDirection: 'row', gap: theme.space.S300, paddingHorizontal: theme.space.S400 },
  // The outlined button's border would make it the wider and taller of the two.
  half: { flex: 1 },
  button: { flexGrow: 1 },
  failure: { flex: 1, alignSelf: 'center' },
}));
