import { useAppNavigation, type AppNavigation } from './use-app-navigation';

/** Opens a screen from which Back returns to this one, even when that route also lies below. A double tap opens one. */
export function useOpenAbove(): AppNavigation['push'] {
  const navigation = useAppNavigation();

  return (...route) => {
    if (navigation.isFocused()) navigation.push(...route);
  };
}
