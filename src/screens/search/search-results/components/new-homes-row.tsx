import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useLateModule } from '@/utils/late-modules';

import type { NewHomesListingCarousel } from '../new-homes';
import type { RowContext } from '../use-result-rows';

declare module '@/utils/late-modules' {
  interface LateModules {
    NewHomesListingCarousel: typeof NewHomesListingCarousel;
  }
}

export type NewHomesProps = Pick<RowContext, 'search' | 'resetAdPositions'>;

/** Title and cards. */
const HEIGHT = 452;

/** Keeps the carousel's room while its code is on the way. */
export function NewHomesRow({ style, ...props }: NewHomesProps & { style: StyleProp<ViewStyle> }) {
  const Carousel = useLateModule('NewHomesListingCarousel', props.resetAdPositions);
  return <View style={[{ minHeight: HEIGHT }, style]}>{Carousel && <Carousel {...props} />}</View>;
}
