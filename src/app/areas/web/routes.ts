import { SCREEN } from '@/navigation';

import { late } from '../../late-code';
import { IN_MEMORY, withBack, type Area } from '../area';

export const WEB_AREA = {
  root: {
    [SCREEN.WEB_VIEW]: { screen: late('WebViewScreen'), options: withBack(), address: IN_MEMORY },
  },
} satisfies Area;
