/*
 * Lists the states in which the whole app is held up, each opened at the root path.
 */
import type { Chapter } from './chapter';

/**
 * The version keeps its inner quotes because a remote setting is JSON: '"99.0.0"' is the string
 * 99.0.0.
 */
export const systemChapter: Chapter = {
  title: 'When things go wrong',
  screens: [
    { name: 'Offline', address: '/', switches: { '*': 'unreachable' } },
    { name: 'Update needed', address: '/', remoteConfig: { minimum_app_version: '"99.0.0"' } },
  ],
  hints: [
    'The address /crash shows the crash screen.',
    'The loading overlay shows while a search link runs: make “searchListingsApp” slow, and send one.',
  ],
};
