import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Text } from '@/design-system/text';
import { LISTING_QUERY, ListingInclusion, type ListingFragment } from '@/graphql';

import { ListingCardImagePlaceholder } from './listing-card-skeleton';

type Props = { id: string; includeExpired?: boolean; children: (listing: ListingFragment) => ReactNode };

/** A row that asks for its listing when it is first drawn. One that is no longer served draws nothing. */
export function ListingById({ id, includeExpired, children }: Props) {
  const { data, loading, error, refetch } = useQuery(LISTING_QUERY, {
    variables: { listingId: Number(id), ...(includeExpired && { include: [ListingInclusion.Expired] }) },
  });

  if (data?.listing) return children(data.listing);
  if (loading) return <ListingCardImagePlaceholder />;
  if (!error) return null;

  return (
    <View style={styles.failure}>
      <Text align="center">This listing can’t be loaded at the moment.</Text>
      {/* The query's own result tells of another failure. */}
      <Button variant="outlined" size="small" onPress={() => void refetch().catch(() => undefined)}>
        Try again
      </Button>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  failure: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.S300,
    padding: space.S500,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[500],
    backgroundColor: colors.cardDefaultBackgroundDefault,
  },
}));
