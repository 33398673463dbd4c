import { StyleSheet } from 'react-native-unistyles';

import { EmptyState, type EmptyStateProps } from '@/design-system/empty-state';
import { Image } from '@/design-system/image';
import { useIsTablet } from '@/platform/system/device';

const BACKGROUND_ASPECT_RATIO = { phone: 1.5, tablet: 3 };
const BANNER_TEST_ID = 'listing-details-screen-empty-state-banner';

type Props = Pick<EmptyStateProps, 'testID' | 'hero' | 'body' | 'cta' | 'accessibilityHint'>;

export function ListingDetailsScreenEmptyState(props: Props) {
  const isTablet = useIsTablet();

  return (
    <EmptyState
      {...props}
      iconAspectRatio={BACKGROUND_ASPECT_RATIO[isTablet ? 'tablet' : 'phone']}
      heroSlot={
        <Image testID={BANNER_TEST_ID} name="imagePlaceHolder" contentFit="contain" style={styles.banner} />
      }
    />
  );
}

const styles = StyleSheet.create({
  banner: { flex: 1 },
});
