import { createContext, createRef, use, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_ROW_HEIGHT } from '@/design-system/header';

import { scrollToRef } from './scroll-to-ref';

/** A section may also be missing for good. */
const FRAMES_TO_WAIT = 120;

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

  function scrollTo(section: RefObject<View | null>, patience = FRAMES_TO_WAIT) {
    // A quick press can come before the sections below the fold are drawn.
    if (!section.current && patience > 0) requestAnimationFrame(() => scrollTo(section, patience - 1));
    else scrollToRef(page, section, top + HEADER_ROW_HEIGHT);
  }

  return { ...sections, scrollTo };
}
