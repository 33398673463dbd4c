/*
 * Keeps the search field's text and the search mode in step with the route's parameters and the
 * screen's focus. Focusing the bar starts search mode; cancelling, submitting an empty field or
 * leaving the screen ends it.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { getRouteBelow, SCREEN, type ScreenProps } from '@/navigation';
import { useBack } from '@/platform/system/back-button';
import { trackEvent } from '@/services/analytics';

import { LANDING_TAXONOMY } from '../taxonomies';

/** The search field's text, and whether the user is searching. Neither outlasts the screen's focus. */
export function useSearchMode({ route, navigation }: ScreenProps<typeof SCREEN.HOUSE_PRICES_HOME>) {
  const { searchValue, autoFocus = false, remainOnHome = true } = route.params ?? {};
  const [text, setText] = useState(searchValue ?? '');
  const [isSearching, setIsSearching] = useState(autoFocus);

  const [previousSearchValue, setPreviousSearchValue] = useState(searchValue);
  // Adjusting state during render lets a new parameter show without a frame of the old text. A
  // change from "Leeds" to "York" replaces the text, while a change to undefined leaves it alone.
  if (searchValue !== previousSearchValue) {
    setPreviousSearchValue(searchValue);
    if (searchValue !== undefined) setText(searchValue);
  }

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        Keyboard.dismiss();
        setText('');
        setIsSearching(false);
        // Without this reset, the parameter would still ask for focus when the user returns.
        if (autoFocus) navigation.setParams({ autoFocus: false });
      }),
    [navigation, autoFocus],
  );

  function handleCancelButtonNavigation() {
    const isOverMap = getRouteBelow(navigation) === SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH;
    Keyboard.dismiss();
    // Going back needs both a map directly below and `remainOnHome: false`. In all other cases the
    // stack is replaced by a fresh landing without parameters.
    if (isOverMap && !remainOnHome) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: SCREEN.HOUSE_PRICES_HOME }] });
  }
  useBack(isSearching, handleCancelButtonNavigation);

  return {
    text,
    setText,
    isSearching,
    autoFocus,
    handleCancelButtonNavigation,

    // Changes only the parameter; search mode follows once the bar reports its focus.
    focusField: () => navigation.setParams({ autoFocus: true }),

    onSearchBarFocused() {
      trackEvent({ eventName: 'Search Focus', taxonomy: LANDING_TAXONOMY });
      setIsSearching(true);
    },

    /** Shows the landing itself, from which "Cancel" then no longer leads to a map below. */
    endSearch() {
      if (autoFocus) navigation.setParams({ autoFocus: false, remainOnHome: true });
      setIsSearching(false);
    },
  };
}
