/*
 * Hides the parent navigator's tab bar while the calling screen has the focus, and resets its
 * style on blur or unmount.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useSearchNavigation } from '@/navigation';

export function useHiddenTabBar() {
  const navigation = useSearchNavigation();

  useFocusEffect(
    useCallback(() => {
      const tabs = navigation.getParent();
      tabs?.setOptions({ tabBarStyle: { display: 'none' } });
      return () => tabs?.setOptions({ tabBarStyle: undefined });
    }, [navigation]),
  );
}
