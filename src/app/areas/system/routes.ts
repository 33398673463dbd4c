import { SCREEN } from '@/navigation';
import { NetworkIssueScreen } from '@/screens/system/network-issue';

import { type Area, IN_MEMORY } from '../area';

export const SYSTEM_AREA = {
  root: {
    [SCREEN.NETWORK_ISSUE_SCREEN]: {
      screen: () => NetworkIssueScreen,
      address: IN_MEMORY,
    },
  },
} satisfies Area;
