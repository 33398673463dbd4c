import { StyleSheet } from 'react-native-unistyles';

import { SaveListingButton } from '@/features/listing/saved';
import { getSemanticScoreContextDim } from '@/services/analytics';

import { getPageTaxonomy } from '../listing-details';
import type { ListingSectionProps } from '../section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../test-ids';

export function ListingSaveButton({ listing, semanticScore }: ListingSectionProps) {
  return (
    <SaveListingButton
      id={TEST_ID.saveButton}
      withLabel
      listingId={listing.listingId}
      price={listing.pricing?.internalValue}
      analytics={{
        ...getPageTaxonomy(listing),
        position: 'body',
        context_dim_2: getSemanticScoreContextDim(semanticScore),
      }}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  button: { marginTop: theme.space.S200, marginBottom: theme.space.S400 },
}));
