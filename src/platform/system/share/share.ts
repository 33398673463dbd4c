import { Share } from 'react-native';

import { logger } from '@/utils/logger';

import type { ShareLink } from './types';

export const share: ShareLink = async ({ title, url }) => {
  try {
    // Android ignores `url`: the link has to be the message.
    const { action } = await Share.share({ title, message: url }, { dialogTitle: title });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch (error) {
    logger.captureException(error);
    return 'failed';
  }
};
