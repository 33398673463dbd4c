import { Share } from 'react-native';

import { leaveApp } from '@/platform/system/leave-app';
import { logger } from '@/utils/logger';

import type { ShareLink } from './types';

export const share: ShareLink = async ({ title, url }) => {
  try {
    // Android ignores `url`: the link has to be the message.
    await leaveApp(() => Share.share({ title, message: url }, { dialogTitle: title }));
    // Nor does it say whether the user has chosen a receiver.
    return 'shared';
  } catch (error) {
    logger.captureException(error);
    return 'failed';
  }
};
