import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { RouteName } from './screen';
import { useAppNavigation } from './use-app-navigation';

/**
 * For a screen of a tab's own stack that needs the foot of the display for itself. `nextHider` is a screen that
 * opens above it and does the same: that one mounts before this one hears that it has lost the focus.
 */
export function useHiddenTabBar(nextHider?: RouteName) {
  const navigation = useAppNavigation();

  useFocusEffect(
    useCallback(() => {
      const tabs = navigation.getParent();
      tabs?.setOptions({ tabBarStyle: { display: 'none' } });
      return () => {
        const top: string | undefined = navigation.getState().routes.at(-1)?.name;
        const staysHidden = nextHider !== undefined && top === nextHider;
        if (!staysHidden) tabs?.setOptions({ tabBarStyle: undefined });
      };
    }, [navigation, nextHider]),
  );
}
