import { useNavigationState, useRoute } from '@react-navigation/native';
import { useDeferredValue, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { SCREEN } from '@/navigation';
import { StateKeeper } from '@/utils/hooks';

function useIsDeep(): boolean {
  const { key } = useRoute();
  const listingsAbove = useNavigationState(({ routes }) => {
    const above = routes.slice(routes.findIndex((route) => route.key === key) + 1);
    return above.filter(({ name }) => name === SCREEN.LISTING_DETAILS).length;
  });
  // Deferred, so that the screen that the user has just opened, or gone back to, is drawn first.
  const isDeep = useDeferredValue(listingsAbove > 1);
  // The deferred answer may still be the old one, but a listing that has come to the top is drawn at once.
  return isDeep && listingsAbove > 0;
}

/**
 * A listing can lead to further ones, and each holds megabytes of pictures. So one that lies below two others is
 * replaced by an empty view of the same height, until Back has come within one of it.
 */
export function TakenOutWhenDeep({ children }: { children: ReactNode }) {
  const isTakenOut = useIsDeep();
  const height = useRef(0);

  return (
    <StateKeeper>
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // A browser hides what is covered, and then measures nothing.
          if (layout.height > 0) height.current = layout.height;
        }}
        style={isTakenOut && { height: height.current }}
      >
        {!isTakenOut && children}
      </View>
    </StateKeeper>
  );
}

/** The same for what floats over the page, and needs no empty view in its place. */
export const GoneWhenDeep = ({ children }: { children: ReactNode }) => (useIsDeep() ? null : children);
