import { Dimensions } from 'react-native';

import { IS_TABLET } from '@/platform/system/device';
import { logger } from '@/utils/logger';

import { setRotation } from './set-rotation';

/** A screen's length by its width. Those of tablets and open foldables reach 1.68, and those of phones begin at 1.77. */
const TABLET_LIMIT = 1.7;

/** Whether the app turns with the device. Android takes a small tablet with an enlarged display for a phone. */
export function canTurn(): boolean {
  const { width, height } = Dimensions.get('screen');
  return IS_TABLET || Math.max(width, height) / Math.min(width, height) < TABLET_LIMIT;
}

/** Holds the screen upright. */
const lockScreenOrientation = () => setRotation(false).catch(logger.captureException);

/** Lets the screen follow the device. */
export const unLockScreenOrientation = () => setRotation(true).catch(logger.captureException);

/** The app's normal state, also after a viewer closes: tablets turn, phones stay upright. */
export const setupScreenOrientation = () => (canTurn() ? unLockScreenOrientation() : lockScreenOrientation());
