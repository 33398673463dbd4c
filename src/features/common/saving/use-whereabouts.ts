import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** For after a request: whether the user still has the caller before them. A sheet stands outside all screens. */
export function useWhereabouts() {
  const navigation = use(NavigationContext);
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);

  const isHere = () => isDrawn.current && navigation?.isFocused() !== false;

  return {
    isHere,
    /** Waits for a user who looks at another screen above, and gives up on one who has left this one. */
    onceHere(leadOn: () => void): void {
      if (isHere()) return leadOn();
      const stopListening = navigation?.addListener('focus', () => {
        stopListening?.();
        if (isDrawn.current) leadOn();
      });
    },
  };
}
