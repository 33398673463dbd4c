import type { Chapter } from './chapter';

export const valuationChapter: Chapter = { title: 'Valuations', screens: [] };
