import { StyleSheet } from 'react-native-unistyles';

import { EmptyState, type EmptyStateProps } from '@/design-system/empty-state';
import { Image } from '@/design-system/image';
import { IS_TABLET } from '@/platform/system/device';

const BACKGROUND_ASPECT_RATIO = IS_TABLET ? 3 : 1.5;
const BANNER_TEST_ID = 'listing-details-screen-empty-state-banner';

type Props = Pick<EmptyStateProps, 'testID' | 'hero' | 'body' | 'cta' | 'accessibilityHint'>;

export function ListingDetailsScreenEmptyState(props: Props) {
  return (
    <EmptyState
      {...props}
      iconAspectRatio={BACKGROUND_ASPECT_RATIO}
      heroSlot={
        <Image testID={BANNER_TEST_ID} name="imagePlaceHolder" contentFit="contain" style={styles.banner} />
      }
    />
  );
}

const styles = StyleSheet.create({
  banner: { flex: 1 },
});
