import { useIsTablet } from '@/platform/system/device';

import { CAROUSEL_ASPECT_RATIO } from './constants';

export const useCarouselAspectRatio = () => CAROUSEL_ASPECT_RATIO[useIsTablet() ? 'tablet' : 'phone'];
