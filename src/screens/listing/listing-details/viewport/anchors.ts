import { createContext, createRef, use, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_ROW_HEIGHT } from '@/design-system/header';

import { scrollToRef } from './scroll-to-ref';

/** The page's scroll view, and the sections that a shortcut scrolls to. */
export const createAnchors = () => ({
  page: createRef<ScrollView>(),
  availableSavings: createRef<View>(),
  mortgageCalculator: createRef<View>(),
});

export const AnchorsContext = createContext(createAnchors());

export function useAnchors() {
  const { page, ...sections } = use(AnchorsContext);
  const { top } = useSafeAreaInsets();

  function scrollTo(section: RefObject<View | null>) {
    // A quick press can come before the sections below the fold are drawn.
    if (page.current && !section.current) requestAnimationFrame(() => scrollTo(section));
    else scrollToRef(page, section, top + HEADER_ROW_HEIGHT);
  }

  return { ...sections, scrollTo };
}
