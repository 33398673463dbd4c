import type { Chapter } from './chapter';

export const pricesChapter: Chapter = { title: 'Prices', screens: [] };
