import { modalWithoutHeaderOptions } from '@/design-system/header';
import { SCREEN } from '@/navigation';
import { LoadingOverlayScreen } from '@/screens/system/loading-overlay';
import { NetworkIssueScreen } from '@/screens/system/network-issue';

import { type Area, IN_MEMORY } from '../area';

export const SYSTEM_AREA = {
  root: {
    [SCREEN.NETWORK_ISSUE_SCREEN]: {
      screen: () => NetworkIssueScreen,
      address: IN_MEMORY,
    },
    [SCREEN.LOADING_OVERLAY]: {
      screen: () => LoadingOverlayScreen,
      options: { ...modalWithoutHeaderOptions, presentation: 'transparentModal', animation: 'fade' },
      address: IN_MEMORY,
    },
  },
} satisfies Area;
