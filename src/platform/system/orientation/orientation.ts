import { IS_TABLET } from '@/platform/system/device';
import { logger } from '@/utils/logger';

import { setRotation } from './set-rotation';

/** Holds the screen upright. */
export const lockScreenOrientation = () => setRotation(false).catch(logger.captureException);

/** Lets the screen follow the device. */
export const unLockScreenOrientation = () => setRotation(true).catch(logger.captureException);

/** The app's normal state, also after a viewer closes: tablets turn, phones stay upright. */
export const setupScreenOrientation = () => (IS_TABLET ? unLockScreenOrientation() : lockScreenOrientation());
