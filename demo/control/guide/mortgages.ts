import type { Chapter } from './chapter';

export const mortgagesChapter: Chapter = { title: 'Mortgages', screens: [] };
