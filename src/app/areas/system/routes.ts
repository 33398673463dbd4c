import { modalWithoutHeaderOptions } from '@/design-system/header';
import { SCREEN } from '@/navigation';

import { IN_MEMORY, type Area } from '../area';

export const SYSTEM_AREA = {
  root: {
    [SCREEN.NETWORK_ISSUE_SCREEN]: {
      screen: () =>
        (require('@/screens/system/network-issue') as typeof import('@/screens/system/network-issue'))
          .NetworkIssueScreen,
      address: IN_MEMORY,
    },
    [SCREEN.LOADING_OVERLAY]: {
      screen: () =>
        (require('@/screens/system/loading-overlay') as typeof import('@/screens/system/loading-overlay'))
          .LoadingOverlayScreen,
      options: { ...modalWithoutHeaderOptions, presentation: 'transparentModal', animation: 'fade' },
      address: IN_MEMORY,
    },
  },
} satisfies Area;
