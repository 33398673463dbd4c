import { useFlashListContext } from '@shopify/flash-list';
import { useEffect, useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadFailed } from '@/design-system/load-failed';
import { LISTING_QUERY, ListingInclusion, type ListingFragment } from '@/graphql';
import { useQuery } from '@/services/network';

import { ListingCardSkeleton } from './listing-card-skeleton';

type Props = {
  id: string;
  includeExpired?: boolean;
  /** The server has answered that it no longer serves the listing. */
  onGone?: (id: string) => void;
  children: (listing: ListingFragment) => ReactNode;
};

/** A row that asks for its listing when it is first drawn. One that is no longer served draws nothing. */
export function ListingById({ id, includeExpired, onGone, children }: Props) {
  const { data, loading, refetch } = useQuery(LISTING_QUERY, {
    variables: { listingId: Number(id), ...(includeExpired && { include: [ListingInclusion.Expired] }) },
    errorPolicy: 'all',
  });

  const isGone = data?.listing === null;
  useEffect(() => {
    if (isGone) onGone?.(id);
  }, [isGone, onGone, id]);

  if (data?.listing) return children(data.listing);
  if (loading) return <RowPlaceholder />;
  if (isGone) return null;

  return (
    <View style={styles.failure}>
      <LoadFailed message="This listing can’t be loaded at the moment." onRetry={refetch} />
    </View>
  );
}

/** The card that follows may be a little higher. Told of it here, the list moves the rows below in the same frame. */
function RowPlaceholder() {
  const list = useFlashListContext();
  useLayoutEffect(() => () => list?.layout(), [list]);

  return <ListingCardSkeleton />;
}

const styles = StyleSheet.create(({ borderWidths, colors, radii }) => ({
  failure: {
    flexGrow: 1,
    justifyContent: 'center',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[500],
    backgroundColor: colors.cardDefaultBackgroundDefault,
  },
}));
