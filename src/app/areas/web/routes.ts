import { SCREEN } from '@/navigation';

import { IN_MEMORY, withBack, type Area } from '../area';

export const WEB_AREA = {
  root: {
    [SCREEN.WEB_VIEW]: { options: withBack(), address: IN_MEMORY },
  },
} satisfies Area;
